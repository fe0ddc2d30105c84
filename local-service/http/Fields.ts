import { isRecord } from 'app/utils/isRecord';
import { Refusal } from './Refusal';

/** Reads a body, a query or path parameters, and refuses the request when a field is missing or of another kind. */
export class Fields {
  readonly values: Record<string, unknown>;

  constructor(source: unknown) {
    this.values = isRecord(source) ? source : {};
  }

  has(name: string): boolean {
    return (this.values[name] ?? '') !== '';
  }

  text(name: string): string {
    const value = this.values[name];
    return typeof value === 'string' && value.trim() !== '' ? value : refuse(name);
  }

  optionalText(name: string): string | undefined {
    return this.has(name) ? this.text(name) : undefined;
  }

  number(name: string, fallback?: number): number {
    const value = this.has(name) ? Number(this.values[name]) : fallback;
    return value !== undefined && Number.isFinite(value) ? value : refuse(name);
  }

  flag(name: string, fallback?: boolean): boolean {
    const value = String(this.has(name) ? this.values[name] : fallback);
    return value === 'true' || value === 'false' ? value === 'true' : refuse(name);
  }

  date(name: string): Date {
    const date = new Date(this.text(name));
    return Number.isNaN(date.getTime()) ? refuse(name) : date;
  }

  oneOf<const T extends string>(name: string, choices: readonly T[]): T {
    return choices.find((choice) => choice === this.values[name]) ?? refuse(name);
  }

  /** A list, or the JSON text of one, as queries carry it. */
  list(name: string, fallback?: unknown[]): unknown[] {
    const value = this.has(name) ? this.decoded(name) : fallback;
    return Array.isArray(value) ? value : refuse(name);
  }

  /** A record, or the JSON text of one. */
  record(name: string): Fields {
    const value = this.decoded(name);
    return isRecord(value) ? new Fields(value) : refuse(name);
  }

  private decoded(name: string): unknown {
    const value = this.values[name];
    try {
      return typeof value === 'string' ? JSON.parse(value) : value;
    } catch {
      return refuse(name);
    }
  }
}

function refuse(name: string): never {
  throw new Refusal(400, 'InvalidRequest', 'Confira os dados e tente de novo.', { data: { field: name } });
}
