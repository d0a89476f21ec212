import type { IncomingNotification } from './push';

export type { IncomingNotification };

/** No messages are pushed to the browser: the notification drawer shows them all. */
export async function startPush(_handle: (notification: IncomingNotification) => void) {}
export async function showNotification(_notification: IncomingNotification) {}
export async function clearNotifications() {}
export function giveUpPushToken() {}
export const getPushToken = async (): Promise<string | undefined> => undefined;
