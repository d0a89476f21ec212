export const ISO_TIME = /^\d{4}-\d\d-\d\dT[\d:.]+Z$/;

/** What a client sent, read by name: a missing or odd value is an empty one, never a crash. */
export class Fields {
  private readonly values: Record<string, unknown>;

  constructor(values: unknown) {
    this.values = isRecord(values) ? values : {};
  }

  names() {
    return Object.keys(this.values);
  }

  has(name: string) {
    return this.values[name] !== undefined && this.values[name] !== null;
  }

  text(name: string): string {
    const value = this.values[name];
    return typeof value === 'string' ? value.trim() : typeof value === 'number' ? String(value) : '';
  }

  /** 0 when there's no number, or one without an end. Times may come as they were sent: as a number or as a text. */
  number(name: string): number {
    const text = this.text(name);
    const value = ISO_TIME.test(text) ? Date.parse(text) : Number(text);
    return Number.isFinite(value) ? value : 0;
  }

  flag(name: string): boolean {
    return this.values[name] === true || this.values[name] === 'true';
  }

  list<T = string>(name: string): T[] {
    const value = this.values[name];
    return Array.isArray(value) ? (value as T[]) : [];
  }

  /** A list whose items are records; anything else in it is an empty one. */
  records(name: string): Fields[] {
    return this.list(name).map((item) => new Fields(item));
  }

  record(name: string): Fields {
    return new Fields(this.values[name]);
  }

  /** Those of the named fields that hold a text or a number, as texts: for records that others read. */
  texts<Name extends string>(names: readonly Name[]): Partial<Record<Name, string>> {
    const sent = names.filter((name) => ['string', 'number'].includes(typeof this.values[name]));
    return Object.fromEntries(sent.map((name) => [name, this.text(name)])) as Partial<Record<Name, string>>;
  }

  /** Those of the named fields that were sent, as they came: for records that only their owner reads. */
  pick<T>(...names: (keyof T & string)[]): Partial<T> {
    const sent = names.filter((name) => this.values[name] !== undefined);
    return Object.fromEntries(sent.map((name) => [name, this.values[name]])) as Partial<T>;
  }
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
