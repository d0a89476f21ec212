/** Sellers type vehicle numbers: none may lead into another folder, or end the address that it stands in. */
const nameInKey = (name: string) => name.replace(/[^\p{L}\p{N}.:_-]/gu, '').replace(/^\.+/, '');

/** Where the media store keeps a vehicle's papers. */
export const documentKey = (...names: string[]) => ['docs', ...names.map(nameInKey)].join('/');
