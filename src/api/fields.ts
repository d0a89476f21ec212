/**
 * Reads what comes from outside, be it the server or the device. Records have been written by many hands: a number may
 * stand there as a text and an id as a number, which is read as what it means. Anything else of the wrong kind counts as
 * absent. The readers of whole records, put together from these, stand in `records`, each with its type.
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

/** A number, which some records write as a text. It stays one. */
export type Figure = number | string;
export const figure: Reader<Figure> = (value) => (number(value) === undefined ? undefined : label(value));

/** A time, however it is written, in milliseconds since 1970. */
export const moment: Reader<number> = (value) =>
  (number(value) ?? Date.parse(text(value) ?? '')) || undefined;

export const oneOf =
  <Value extends string>(...known: Value[]): Reader<Value> =>
  (value) =>
    known.find((name) => name === value);

/** Always finds something, so that the field is never absent. */
export const orElse =
  <Value>(read: Reader<Value>, instead: NoInfer<Value>) =>
  (value: unknown): Value =>
    read(value) ?? instead;

/** Entries of no use are left out. */
export const listOf =
  <Entry>(read: Reader<Entry>): Reader<Entry[]> =>
  (value) =>
    Array.isArray(value) ? value.map(read).filter((entry) => entry !== undefined) : undefined;

/** For what is looked at where it's used: it stays as it came, `null` included. */
export const asIs = (value: unknown): unknown => value;

/** Reads a record of which the caller knows something already, such as its id, which the answer may leave out. */
export const knowing =
  <Whole>(known: object, read: Reader<Whole>): Reader<Whole> =>
  (value) => {
    if (typeof value !== 'object' || value === null) return undefined;
    const told = Object.entries(value).filter(([, field]) => field !== null);
    return read({ ...value, ...known, ...Object.fromEntries(told) });
  };

/** The fields that an answer was asked for, as absent: laid beneath it, it has a word on each of them. */
export const asked = (names: string): Record<string, null> =>
  Object.fromEntries(names.split(',').map((name) => [name, null]));

/** What a reader finds: `interface Lead extends Found<typeof lead> {}`. */
export type Found<Read> = Read extends Reader<infer Value> ? Value : never;

/** Of a record's fields some, each as it is written: in any form that its reader understands. */
export type Written<Whole> = { [Name in keyof Whole]?: unknown };

type Readers = Record<string, Reader<unknown>>;
type Whole<Fields extends Readers> = { [Name in keyof Fields]: Found<Fields[Name]> };

/** The fields whose readers always find something. */
type Sure<Fields extends Readers> = {
  [Name in keyof Fields]: undefined extends ReturnType<Fields[Name]> ? never : Name;
}[keyof Fields];

/** As one record, which is how editors and the compiler then show it. */
type Flat<Parts> = Parts extends infer One ? { [Name in keyof One]: One[Name] } : never;

type Known<Fields extends Readers, Needed extends keyof Fields> = Flat<
  Pick<Whole<Fields>, Needed | Sure<Fields>> & Partial<Omit<Whole<Fields>, Needed | Sure<Fields>>>
>;

/** Reads a record, whose type follows from the readers of its fields. Where a `needed` one is absent, the whole is. */
export const record =
  <Fields extends Readers, Needed extends keyof Fields = never>(
    fields: Fields,
    ...needed: Needed[]
  ): Reader<Known<Fields, Needed>> =>
  (value) => {
    if (typeof value !== 'object' || value === null || Array.isArray(value)) return undefined;
    const whole: Record<PropertyKey, unknown> = { ...value };
    for (const [name, read] of Object.entries(fields)) {
      whole[name] = read(whole[name]);
      if (whole[name] === undefined) delete whole[name];
    }
    return needed.every((name) => name in whole) ? (whole as Known<Fields, Needed>) : undefined;
  };
