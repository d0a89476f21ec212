import { Platform } from 'react-native';

import { keepPicture } from './files';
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
  const { default: Share, Social } = await import('react-native-share');
  const { isInstalled } = await Share.isPackageInstalled('com.whatsapp');
  // The package would open the store, or let any other app take the pictures.
  if (!isInstalled) throw new Error('There is no WhatsApp here');
  const share = Date.now();
  const kept = (await pictures()).map((address, index) => keepPicture(address, `${share}-${index}.jpg`));
  const urls = (await Promise.all(kept)).filter((file) => file !== undefined);
  await Share.shareSingle({ social: Social.Whatsapp, title, message, ...(urls.length > 0 && { urls }) });
}
