import { moment, type Reader } from '@/api/fields';
import { listing } from '@/api/records/car';
import { mediaUrl } from '@/api/uploads';

type Fields = Record<string, unknown>;

/** The parts of a record that are saved whole, whatever of them the seller has changed. */
const wholes: Record<string, Reader<unknown>> = {
  attributes: listing.attributes,
  equipments: listing.equipments,
  pricing_history: listing.pricing_history,
  photos: listing.photos,
  videos: listing.videos,
};

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const written = (value: unknown) =>
  typeof value === 'object' && value !== null ? JSON.stringify(value) : String(value ?? '');

/** Forms hold everything as texts, and the app names media by their whole address. */
function isSame(read: unknown, given: unknown) {
  if (written(read) === written(given)) return true;
  return typeof read === 'number' ? moment(given) === read : mediaUrl(written(read)) === given;
}

function unchangedAsStored(stored: unknown, read: unknown, given: unknown): unknown {
  if (!isRecord(stored) || !isRecord(given)) {
    return stored !== undefined && isSame(read, given) ? stored : given;
  }
  const known = isRecord(read) ? read : {};
  const fields = Object.entries(given).map(([name, value]) => [
    name,
    unchangedAsStored(stored[name], known[name], value),
  ]);
  return { ...stored, ...Object.fromEntries(fields) };
}

/** By this an entry of a list is found again. */
const nameOf = ({ url, date, group, name }: Fields) =>
  [url === undefined ? url : mediaUrl(String(url)), date, group, name].join();

function listAsStored(stored: unknown[], read: Reader<unknown>, given: unknown[]) {
  const held = stored.map((entry) => ({ entry, known: (read([entry]) as Fields[])[0] }));
  const list = given.map((entry) => {
    const own = held.find(({ known }) => known && nameOf(known) === nameOf(entry as Fields));
    return own ? unchangedAsStored(own.entry, own.known, entry) : entry;
  });
  held.forEach(({ entry, known }, index) => {
    if (!known) list.splice(index, 0, entry);
  });
  return list;
}

/**
 * What is sent of a listing, with all that nobody has changed as the server had it: other apps read the record too, and
 * this one doesn't understand everything in it.
 */
export function asStored<Sent extends object>(stored: Fields, sent: Sent) {
  const fields = Object.entries(sent).map(([name, given]) => {
    const read = wholes[name];
    const before = stored[name];
    if (!read || !before) return [name, given];
    const isList = Array.isArray(before) && Array.isArray(given);
    return [
      name,
      isList ? listAsStored(before, read, given) : unchangedAsStored(before, read(before), given),
    ];
  });
  return Object.fromEntries(fields) as Sent;
}
