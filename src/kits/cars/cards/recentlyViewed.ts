import { listOf } from '@/api/fields';
import type { CarSearchHit } from '@/api/records';
import { carHit } from '@/api/records/car';
import { getText, setText } from '@/platform/keyValueStore';
import { logEvent, ScreenNames } from '@/shell/analytics';

const KEY = 'recentlyViewed';
/** The device refuses values of a few megabytes, and a hit has about one kilobyte. */
const MOST = 100;

/** The cars that the user opened on this device, newest first, each as it was then. */
export async function readRecentlyViewed(): Promise<CarSearchHit[]> {
  const text = await getText(KEY);
  try {
    const list = listOf(carHit)(JSON.parse(text ?? '[]'));
    if (list) return list;
  } catch {
    // Nothing can be saved from a broken list; the next car opened replaces it.
  }
  console.warn('The list of recently viewed cars is unreadable');
  return [];
}

async function save(hit: CarSearchHit) {
  // Who else saved the car is no business of this device: the marks hold e-mail addresses.
  const { wishlist, cart, ...car } = hit._source;
  const others = (await readRecentlyViewed()).filter(({ _id }) => _id !== hit._id);
  await setText(KEY, JSON.stringify([{ ...hit, _source: car }, ...others].slice(0, MOST)));
  logEvent('buy_recently_viewed_mobile_click', ScreenNames.BUY_CAR_CARD, {
    action: 'viewed',
    carId: hit._id,
  });
}

let lastSaving = Promise.resolve();

/** One after the other, or of two cars opened quickly one would be lost. It never fails. */
export function saveToRecentlyViewed(hit: CarSearchHit) {
  lastSaving = lastSaving
    .then(() => save(hit))
    .catch((error: unknown) => console.warn('Error saving to recently viewed:', error));
  return lastSaving;
}
