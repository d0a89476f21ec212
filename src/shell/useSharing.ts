import type { MediaItem } from '@/api/records';
import { mediaUrl } from '@/api/uploads';
import { shareText } from '@/platform/share';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { shareMessage, shareOnWhatsapp, type SharedListing } from './shareOnWhatsapp';

interface SharingOptions extends Pick<SharedListing, 'link' | 'kind'> {
  title: string;
  photos?: MediaItem[];
  /** The link as WhatsApp gets it, where that differs. */
  whatsappLink?: string;
  onShared?: (way: 'share' | 'whatsapp') => void;
  /** What the user is told where sharing may not fail quietly. */
  failure?: string;
  whatsappFailure?: string;
}

export interface Sharing {
  onShare: () => void;
  onWhatsappShare: () => void;
  /** Its photos are being made ready. */
  whatsAppLoading: boolean;
}

/** The two ways to pass a listing on from its page. */
export function useSharing(options: SharingOptions): Sharing {
  const { title, link, whatsappLink = link, kind, photos = [], onShared } = options;
  const { failure, whatsappFailure = "Couldn't share images" } = options;
  const share = useAction(
    async () => {
      const sent = await shareText({ title, message: shareMessage(link, kind) });
      if (sent) onShared?.('share');
    },
    (error) => {
      console.warn('Error sharing the listing:', error);
      if (failure) errorToast(failure);
    },
  );
  const whatsapp = useAction(
    async () => {
      const pictures = async () => photos.map(({ url }) => mediaUrl(url));
      await shareOnWhatsapp({ link: whatsappLink, title: 'Share Via WhatsApp', kind, pictures });
      onShared?.('whatsapp');
    },
    () => errorToast(whatsappFailure),
  );
  return { onShare: share.run, onWhatsappShare: whatsapp.run, whatsAppLoading: whatsapp.busy };
}
