// Plain JavaScript, since app.config.ts needs it too and Expo reads that file alone as TypeScript.

/**
 * The hosts of the operator's site: with "www." and without.
 * @param {string} address
 */
exports.siteHosts = (address) => {
  const host = new URL(address).host.replace(/^www\./, '');
  return [host, `www.${host}`];
};
