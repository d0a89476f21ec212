import { copyText } from './clipboard';
import type { SharedText } from './share';
import { systemAlert } from './systemAlert';

export type { SharedText };

/** Desktop browsers often have no share sheet: there the message goes to the clipboard. */
export async function shareText({ title, message }: SharedText) {
  if (!navigator.share) {
    await copyText(message);
    await systemAlert(title ?? 'Share', 'The message was copied. Paste it wherever you like.');
    return true;
  }
  try {
    await navigator.share({ title, text: message });
    return true;
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return false;
    throw error;
  }
}
