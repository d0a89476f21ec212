import type { Figure } from './records';

/**
 * Reads what comes from outside, be it the server or the device. Records have been written by many hands: a number may
 * stand there as a text and an id as a number, which is read as what it means. Anything else of the wrong kind counts as
 * absent. The readers of whole records, put together from these, stand in `readers.ts`.
 */
export type Reader<Value> = (value: unknown) => Value | undefined;

/** Either of the two, as it came: for what goes back to the server, and where the type itself means something. */
export const label: Reader<string | number> = (value) =>
  typeof value === 'string' || Number.isFinite(value) ? (value as string | number) : undefined;

export const text: Reader<string> = (value) => label(value)?.toString();
export const flag: Reader<boolean> = (value) => (typeof value === 'boolean' ? value : undefined);

export const number: Reader<number> = (value) => {
  const read = label(value) ?? '';
  return String(read).trim() !== '' && Number.isFinite(Number(read)) ? Number(read) : undefined;
};

/** A number that some records write as a text. It stays one. */
export const figure: Reader<Figure> = (value) => (number(value) === undefined ? undefined : label(value));

/** A time, however it is written, in milliseconds since 1970. */
export const moment: Reader<number> = (value) => number(value) || Date.parse(text(value) ?? '') || undefined;

export const oneOf =
  <Value extends string>(...known: Value[]): Reader<Value> =>
  (value) =>
    known.find((name) => name === value);

/** Entries of no use are left out. */
export const listOf =
  <Entry>(read: Reader<Entry>): Reader<Entry[]> =>
  (value) =>
    Array.isArray(value) ? value.map(read).filter((entry) => entry !== undefined) : undefined;

/** For what is looked at where it's used: it stays as it came, `null` included. */
export const asIs = <Value>(value: unknown) => value as Value | undefined;

/**
 * Reads a record whose type is written down: no field of it goes without a reader. Where a `needed` one is absent,
 * the whole is.
 */
export const record =
  <Whole extends object>(
    fields: { [Name in keyof Whole]-?: Reader<NonNullable<Whole[Name]>> },
    ...needed: (keyof Whole)[]
  ): Reader<Whole> =>
  (value) => {
    if (typeof value !== 'object' || value === null || Array.isArray(value)) return undefined;
    const whole: Record<PropertyKey, unknown> = { ...value };
    for (const [name, read] of Object.entries<Reader<unknown>>(fields)) {
      whole[name] = read(whole[name]);
      if (whole[name] === undefined) delete whole[name];
    }
    return needed.every((name) => name in whole) ? (whole as Whole) : undefined;
  };

/** The type of what a reader finds: `type Lead = Found<typeof lead>`. */
export type Found<Read> = Read extends Reader<infer Value> ? Value : never;

type Readers = Record<string, Reader<unknown>>;
type Known<Fields extends Readers, Needed extends keyof Fields> = {
  [Name in Needed]: Found<Fields[Name]>;
} & { [Name in Exclude<keyof Fields, Needed>]?: Found<Fields[Name]> };

/** The same for a new record, whose type follows from the readers of its fields. */
export const newRecord = <Fields extends Readers, Needed extends keyof Fields = never>(
  fields: Fields,
  ...needed: Needed[]
) => record(fields as never, ...(needed as never[])) as Reader<Known<Fields, Needed>>;
