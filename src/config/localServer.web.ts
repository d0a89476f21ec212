/** The local server listens on the port after the browser app's. */
export function localServerHost() {
  const { hostname, port } = window.location;
  return `${hostname}:${Number(port) + 1}`;
}
