/** At the start of a text, or at its end: what stands on the car around the plate runs into the same block. */
const PLATE = /^[A-Z]{2}\d{2}[A-Z]{2}\d{4}|[A-Z]{2}\d{2}[A-Z]{1,2}\d{4}$/;

/** The vehicle number in the first block of text that holds one. */
export function findPlate(blocks: readonly string[]) {
  for (const block of blocks) {
    const [plate] = PLATE.exec(block.replace(/\s/g, '')) ?? [];
    if (plate) return plate;
  }
}
