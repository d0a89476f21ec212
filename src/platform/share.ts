import { Share } from 'react-native';

export interface SharedText {
  title?: string;
  message: string;
  /** For receivers that take an address beside the message. */
  url?: string;
}

/** Opens the system's share sheet. True when the user has sent it on, false when they backed out. */
export async function shareText({ title, message, url }: SharedText) {
  const { action } = await Share.share({ title, message, url }, { dialogTitle: title });
  return action === Share.sharedAction;
}
