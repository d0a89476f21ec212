/** Tells when the user allows or refuses it in the browser's own settings, which open beside the page. */
export function onLocationSetting(changed: () => void) {
  // Older browsers have no such news, and say so by a failure or not at all.
  const setting = navigator.permissions?.query({ name: 'geolocation' }).catch(console.warn);
  void setting?.then((status) => status?.addEventListener('change', changed));
  return () => void setting?.then((status) => status?.removeEventListener('change', changed));
}
