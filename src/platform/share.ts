import { Share } from 'react-native';

export interface SharedText {
  title?: string;
  message: string;
}

/** Opens the system's share sheet. True when the user has sent it on, false when they backed out. */
export async function shareText({ title, message }: SharedText) {
  const { action } = await Share.share({ title, message }, { dialogTitle: title });
  return action === Share.sharedAction;
}
