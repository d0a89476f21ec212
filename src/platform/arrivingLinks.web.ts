/**
 * The site hands a link over in the app's own address, as `/?link=…`. It is read at once, since the navigator writes an
 * address of its own, which also keeps a reload from following the link again.
 */
const launchLink = new URLSearchParams(window.location.search).get('link');

export const getLaunchLink = async () => launchLink;

/** In a browser every link is a new page, so none arrives while the app runs. */
export const onLink = (_handle: (url: string) => void) => () => {};
