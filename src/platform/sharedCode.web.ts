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
    await Promise.all([load(shared), load(path)]);
  };
}
