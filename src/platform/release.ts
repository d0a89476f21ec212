/** Only a browser can hold a page that is older than the files it asks for. */
export const reloadIfOutdated = async () => {};
