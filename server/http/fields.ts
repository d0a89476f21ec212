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

  /** 0 when there's no number. */
  number(name: string): number {
    return Number(this.text(name)) || 0;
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

  /** Those of the named fields that were sent, as they came: for records that are kept whole. */
  pick<T>(...names: (keyof T & string)[]): Partial<T> {
    const sent = names.filter((name) => this.values[name] !== undefined);
    return Object.fromEntries(sent.map((name) => [name, this.values[name]])) as Partial<T>;
  }
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
