import * as Notifications from 'expo-notifications';
import { AppState, Platform } from 'react-native';

import { hasFirebase } from './firebase';

export interface IncomingNotification {
  /** The app was open when the notification arrived or was tapped. */
  foreground: boolean;
  /** The user tapped it. */
  userInteraction: boolean;
  title?: string;
  message?: string;
  /** What the server sent along, also for a notification that the app posted again. */
  data: Record<string, unknown>;
}

const CHANNEL = 'vantrelin';

const isRemote = ({ trigger }: Notifications.NotificationRequest) =>
  trigger !== null && 'type' in trigger && trigger.type === 'push';

function read(
  { content, trigger }: Notifications.NotificationRequest,
  tapped: boolean,
): IncomingNotification {
  // iOS leaves the content's data empty when the server speaks to the push service directly.
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
  return {
    // Untapped, it only comes to the open app. That counts as away beneath Android's other pages, such as the gateway's.
    foreground: !tapped || AppState.currentState === 'active',
    userInteraction: tapped,
    title: content.title ?? undefined,
    message: content.body ?? undefined,
    data: content.data ?? payload ?? {},
  };
}

const askOnIos = async () => {
  if (Platform.OS === 'ios') await Notifications.requestPermissionsAsync();
};

/** Hands every notification to `handle`, also the one that launched the app. Called once, when the app starts. */
export async function startPush(handle: (notification: IncomingNotification) => void) {
  Notifications.setNotificationHandler({
    // The system keeps quiet about what arrives in the open app: `handle` posts it again, on our channel.
    handleNotification: async ({ request }) => ({
      shouldShowBanner: !isRemote(request),
      shouldShowList: !isRemote(request),
      shouldPlaySound: !isRemote(request),
      shouldSetBadge: false,
    }),
  });
  Notifications.addNotificationReceivedListener(({ request }) => {
    if (isRemote(request)) handle(read(request, false));
  });

  // One tap may be reported twice: MainActivity hands them all on, as does the package.
  let lastTapped: string | undefined;
  const onTap = ({ notification: { request } }: Notifications.NotificationResponse) => {
    if (request.identifier === lastTapped) return;
    lastTapped = request.identifier;
    handle(read(request, true));
  };
  Notifications.addNotificationResponseReceivedListener(onTap);
  const launchedBy = Notifications.getLastNotificationResponse();
  if (launchedBy) onTap(launchedBy);

  await Notifications.setNotificationChannelAsync(CHANNEL, {
    name: 'vantrel Notifications',
    description: 'Reminder for any tasks',
    importance: Notifications.AndroidImportance.HIGH,
  });
  await askOnIos();
}

/** Posts a notification of the app's own. */
export async function showNotification({ title, message, data }: IncomingNotification) {
  await askOnIos();
  await Notifications.scheduleNotificationAsync({
    content: {
      title,
      body: message,
      data,
      priority: Notifications.AndroidNotificationPriority.HIGH,
      vibrate: [0, 300],
    },
    trigger: Platform.OS === 'android' ? { channelId: CHANNEL } : null,
  });
}

/** Empties the notification tray of what the app has put there. */
export const clearNotifications = () => Notifications.dismissAllNotificationsAsync();

/** The server speaks to iPhones through Firebase too, which gives them a token of its own beside Apple's. */
const firebaseOfIphones = async () =>
  Platform.OS === 'ios' && (await hasFirebase()) ? import('@react-native-firebase/messaging') : undefined;

let givenUp: Promise<void> = Promise.resolve();

async function forgetToken() {
  await Notifications.unregisterForNotificationsAsync();
  const firebase = await firebaseOfIphones();
  await firebase?.deleteToken(firebase.getMessaging());
}

/** What is sent to this device from now on reaches nobody, until another token is asked for. */
export function giveUpPushToken() {
  givenUp = forgetToken().catch((error) => console.warn('The push token stays:', error));
}

/** Where the push service finds this device; unknown on a build without its settings. */
export async function getPushToken(): Promise<string | undefined> {
  await givenUp;
  try {
    const { data } = await Notifications.getDevicePushTokenAsync();
    if (Platform.OS !== 'ios') return data;
    // Only now: Firebase has none to give before Apple's is there.
    const firebase = await firebaseOfIphones();
    return await firebase?.getToken(firebase.getMessaging());
  } catch (error) {
    console.warn('No push token:', error);
  }
}
