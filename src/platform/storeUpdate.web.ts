/** The browser always has the newest version. */
export async function updateFromStore() {}
