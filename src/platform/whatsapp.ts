import { Platform } from 'react-native';

import { convertImageToBase64 } from './files';
import { openLink } from './openLink';

export interface WhatsappShare {
  title: string;
  message: string;
  /** Sent alone on iOS, where WhatsApp takes nothing else. */
  link: string;
  /** The addresses of the pictures to send along; asked for only where they can be. */
  pictures: () => Promise<string[]>;
}

/** Opens a chat with the text ready to send; without a number the user chooses to whom. */
export const whatsappChat = (text: string, phone?: string) =>
  openLink(`whatsapp://send?text=${encodeURIComponent(text)}${phone ? `&phone=${phone}` : ''}`);

/** Fails when WhatsApp doesn't take it. */
export async function sendToWhatsapp({ title, message, link, pictures }: WhatsappShare) {
  if (Platform.OS !== 'android') {
    await whatsappChat(link);
    return;
  }
  const urls: string[] = [];
  for (const address of await pictures()) {
    const picture = await convertImageToBase64(address);
    if (picture) urls.push(`data:image/jpeg;base64,${picture}`);
  }
  const { default: Share, Social } = await import('react-native-share');
  await Share.shareSingle({ social: Social.Whatsapp, title, message, urls });
}
