/** Where a strip of cards was sent, and how far it had to go when it was last seen. */
export interface Journey {
  offset: number;
  distance: number;
}

export interface Centre {
  /** The card in the centre, by the id of its hit: answers put the hits into another order. */
  id: string | undefined;
  journey?: Journey;
}

/** The next card counts once it has come most of the way. */
const cardAt = (offset: number, step: number, count: number) =>
  Math.min(Math.max(Math.floor(offset / step + 0.3), 0), count - 1);

/** Who is in the centre after the strip has scrolled. Cards that only pass by on a journey don't count. */
export function afterScroll({ id, journey }: Centre, offset: number, ids: string[], step: number): Centre {
  if (journey) {
    const distance = Math.abs(offset - journey.offset);
    if (distance < 1) return { id };
    if (distance <= journey.distance) return { id, journey: { ...journey, distance } };
    // It goes elsewhere: by a wheel, say.
  }
  return { id: ids[cardAt(offset, step, ids.length)] };
}

/**
 * Who is in the centre when new hits have come: the same car, `shift` places further on, or else the first one, for
 * which the strip starts over.
 */
export function afterAnswer(id: string | undefined, before: string[], ids: string[]) {
  const index = ids.indexOf(id ?? '');
  return index < 0 ? { id: ids[0] } : { id, shift: index - before.indexOf(id ?? '') };
}
