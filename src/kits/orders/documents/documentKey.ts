/** As stored, but sellers type vehicle numbers: none may lead into another folder, or end the address that it stands in. */
const nameInKey = (name: string) => name.replace(/[/\\?#%\p{Cc}]/gu, '').replace(/^[\s.]+/, '');

/** Where the media store keeps a vehicle's papers. */
export const documentKey = (...names: string[]) => ['docs', ...names.map(nameInKey)].join('/');
