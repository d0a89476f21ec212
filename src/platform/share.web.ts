import { copyText } from './clipboard';
import type { SharedText } from './share';
import { systemAlert } from './systemAlert';

export type { SharedText };

/** Desktop browsers often have no share sheet: there the message goes to the clipboard. */
export async function shareText({ title, message, url }: SharedText) {
  if (!navigator.share) {
    await copyText(message);
    await systemAlert(title ?? 'Share', 'The message was copied. Paste it wherever you like.');
    return true;
  }
  try {
    // Most receivers put both together, and the address would stand there twice.
    await navigator.share({ title, text: message, url: url && message.includes(url) ? undefined : url });
    return true;
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return false;
    throw error;
  }
}
