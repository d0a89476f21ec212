/** The operator counts visits of the site by other means. */
export async function sendEvent(_name: string, _fields: Record<string, unknown>) {}
