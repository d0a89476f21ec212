import { StripButton } from '@/components/media/StripButton';

import type { Sharing } from './useSharing';

/** Over the pictures at the head of a listing's page. */
export const ShareButtons = ({ onShare, onWhatsappShare, whatsAppLoading }: Sharing) => (
  <>
    <StripButton slot={1} label="Share" icon="share-social" onPress={onShare} />
    <StripButton
      slot={0}
      label="Share on WhatsApp"
      icon="logo-whatsapp"
      busy={whatsAppLoading}
      onPress={onWhatsappShare}
    />
  </>
);
