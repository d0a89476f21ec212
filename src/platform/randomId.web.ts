/** Browsers keep `randomUUID` from pages without HTTPS, as when the app is tried on another device. */
export const randomId = () =>
  Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) => byte.toString(16).padStart(2, '0')).join(
    '',
  );
