// Plain JavaScript, since app.config.ts needs it too and Expo reads that file alone as TypeScript.

/**
 * The host of the operator's site, and the same without its first label ("www.").
 * @param {string} address
 */
exports.siteHosts = (address) => {
  const { host } = new URL(address);
  const hasBareForm = /^[a-z][^.]*\.[^.]+\.[a-z]/.test(host);
  return hasBareForm ? [host, host.slice(host.indexOf('.') + 1)] : [host];
};
