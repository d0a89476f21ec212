/** The site hands a link over in the app's own address, as `/?link=…`. */
export async function getLaunchLink(): Promise<string | null> {
  const link = new URLSearchParams(window.location.search).get('link');
  // Otherwise a reload of the page would follow the link again.
  if (link) window.history.replaceState(window.history.state, '', '/');
  return link;
}

/** In a browser every link is a new page, so none arrives while the app runs. */
export const onLink = (_handle: (url: string) => void) => () => {};
