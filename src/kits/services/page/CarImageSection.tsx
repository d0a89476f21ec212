import type { ServiceListing } from '@/api/records';
import { MediaStrip } from '@/components/media/MediaStrip';
import { ScreenNames, useRegisterScreen } from '@/shell/analytics';
import { ShareButtons } from '@/shell/ShareButtons';
import { useSharing } from '@/shell/useSharing';
import { serviceShareLink } from '@/utils/shareLinks';

/** The head of a service's page: its pictures, and the two ways to pass it on. */
export function CarImageSection({ serviceItem }: { serviceItem: ServiceListing }) {
  const { id, name, city, photos, videos } = serviceItem;
  const sharing = useSharing({
    title: ['Share', name].filter(Boolean).join(' '),
    kind: 'service',
    link: serviceShareLink({ id, name, city }),
    whatsappLink: serviceShareLink({ id, name, city }, { forWhatsapp: true }),
    photos,
    failure: "Couldn't share",
  });

  const hasPhotos = Boolean(photos?.length);
  useRegisterScreen(hasPhotos ? ScreenNames.BUYER_CAR_IMAGES : undefined);

  return (
    <MediaStrip photos={photos} videos={videos}>
      <ShareButtons {...sharing} />
    </MediaStrip>
  );
}
