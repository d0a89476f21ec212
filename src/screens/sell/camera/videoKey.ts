const CHARACTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

/** Two recordings of the same moment get different names. */
export const generateRandomString = () =>
  Array.from({ length: 10 }, () => CHARACTERS[Math.floor(Math.random() * CHARACTERS.length)]).join('');

const folders = { car: 'carvideos', service: 'serviceMedia/videos' };

/** The place of a recording in the media store; `of` is a car's number or a service's id. */
export const videoKey = (kind: keyof typeof folders, of: string) =>
  `${folders[kind]}/${of}/${Date.now()}${generateRandomString()}`;
