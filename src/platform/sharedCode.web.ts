declare global {
  /** How the bundler's `import()` fetches a file. */
  var __loadBundleAsync: (path: string) => Promise<void>;
}

/**
 * The bundler puts what two later screens have in common into one file, and has the page wait for it. Our build
 * turns that into a prefetch; this loads the file with the first screen that needs it.
 */
export function loadSharedCodeLater() {
  const shared = document.querySelector('link[rel=prefetch][as=script]')?.getAttribute('href');
  if (!shared) return;
  const load = globalThis.__loadBundleAsync;
  globalThis.__loadBundleAsync = async (path) => {
    // One after the other: a second `import()` runs a file as soon as it is there, and its failure is kept for good.
    await load(shared);
    await load(path);
  };
}
