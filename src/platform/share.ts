import { Share } from 'react-native';

export interface SharedText {
  title?: string;
  /** With its link in it: most receivers put an address beside it at its end, where it would stand twice. */
  message: string;
}

/** Opens the system's share sheet. True when the user has sent it on, false when they backed out. */
export async function shareText({ title, message }: SharedText) {
  const { action } = await Share.share({ title, message }, { dialogTitle: title });
  return action === Share.sharedAction;
}
