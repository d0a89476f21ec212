import { pictures } from '@/api/records/common';
import { publicApi } from '@/api/request';
import { mediaUrl } from '@/api/uploads';
import { sendToWhatsapp } from '@/platform/whatsapp';
import { carShareLink, type SharedCar } from '@/utils/shareLinks';

export interface SharedListing {
  /** Its web address, already encoded. */
  link: string;
  title?: string;
  kind?: 'vehicle' | 'service';
  /** Addresses; asked for only where WhatsApp takes pictures. */
  pictures?: () => Promise<string[]>;
}

export const shareMessage = (link: string, kind: SharedListing['kind'] = 'vehicle') =>
  `Please check out this ${kind} ${link} on Vantrel India.`;

/** Fails when WhatsApp doesn't take it: some screens tell the user, others end quietly. */
export const shareOnWhatsapp = ({
  link,
  title = 'Share via WhatsApp',
  kind,
  pictures = async () => [],
}: SharedListing) => sendToWhatsapp({ title, message: shareMessage(link, kind), link, pictures });

/** For cars of a list, whose records hold only the cover: the other photos are fetched. */
export const shareCarOnWhatsapp = (car: SharedCar) =>
  shareOnWhatsapp({ link: carShareLink(car), pictures: () => fetchPhotos(car.id) });

async function fetchPhotos(id: string) {
  const { Item } = await publicApi.get('car', { id, fields: 'photos' });
  return (pictures(Item?.photos) ?? []).map(({ url }) => mediaUrl(url));
}
