import { openLink } from './openLink';
import type { WhatsappShare } from './whatsapp';

export type { WhatsappShare };

/** WhatsApp's own page, which also starts the app where there is one. */
export const whatsappChat = (text: string, phone = '') =>
  openLink(`https://wa.me/${phone.replace(/\D/g, '')}?text=${encodeURIComponent(text)}`);

/** The page takes no pictures. */
export const sendToWhatsapp = ({ message }: WhatsappShare) => whatsappChat(message);
