import type { Figure } from './records';

/**
 * Reads what comes from outside, be it the server or the device: a value of the wrong kind counts as absent. The
 * readers of whole records, put together from these, stand in `readers.ts`.
 */
export type Reader<Value> = (value: unknown) => Value | undefined;

export const text: Reader<string> = (value) => (typeof value === 'string' ? value : undefined);
export const flag: Reader<boolean> = (value) => (typeof value === 'boolean' ? value : undefined);
export const number: Reader<number> = (value) => (typeof value === 'number' ? value : undefined);

/** A number that some records write as a text. It stays one. */
export const figure: Reader<Figure> = (value) => {
  const isNumeric = typeof value === 'string' && value.trim() !== '' && Number.isFinite(Number(value));
  return isNumeric ? value : number(value);
};

/** The same, as a number. */
export const numeric: Reader<number> = (value) => {
  const read = figure(value);
  return read === undefined ? undefined : Number(read);
};

export const oneOf =
  <Value extends string>(...known: Value[]): Reader<Value> =>
  (value) =>
    known.find((name) => name === value);

/** Entries of no use are left out. */
export const listOf =
  <Entry>(read: Reader<Entry>): Reader<Entry[]> =>
  (value) =>
    Array.isArray(value) ? value.map(read).filter((entry) => entry !== undefined) : undefined;

/** Fields without a reader stay as they are. Where a `needed` one is absent, the whole record is. */
export const record =
  <Whole extends object>(
    fields: { [Name in keyof Whole]?: Reader<NonNullable<Whole[Name]>> },
    ...needed: (keyof Whole)[]
  ): Reader<Whole> =>
  (value) => {
    if (typeof value !== 'object' || value === null || Array.isArray(value)) return undefined;
    const whole: Record<PropertyKey, unknown> = { ...value };
    for (const [name, read] of Object.entries<Reader<unknown> | undefined>(fields)) {
      whole[name] = read?.(whole[name]);
      if (whole[name] === undefined) delete whole[name];
    }
    return needed.every((name) => name in whole) ? (whole as Whole) : undefined;
  };
