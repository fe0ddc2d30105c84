/*
 * Decides, for one destination, which entries get through. The methods error, warning and info
 * pass their level bit and the matching filter question to accepts, and call the subclass's report
 * only on a yes; calling report directly skips both checks. Setters and log methods return the
 * adapter, so calls can be chained. Debug output, user and tags are ignored unless a subclass
 * overrides those methods.
 */
import type { AdapterName } from './AdapterNames';
import { LogLevels } from './LogLevels';

export type LogKind = 'error' | 'warning' | 'info';
export type LogUser = { userId: string | number };

export interface LoggerFilter {
  shouldSendError(error: unknown, extra?: unknown): boolean;
  shouldSendWarning(message: unknown, extra?: unknown): boolean;
  shouldSendInfo(message: unknown, extra?: unknown): boolean;
}

/** One destination of log entries. An entry goes there when the level accepts its kind and every filter agrees. */
export abstract class LoggerAdapter {
  abstract readonly adapterName: AdapterName;
  readonly filters: readonly LoggerFilter[];
  logLevel: number = LogLevels.All;
  flags: Record<string, boolean> = {};

  constructor(filters: readonly LoggerFilter[] = []) {
    this.filters = filters;
  }

  /** Sends an entry without asking level or filters. */
  abstract report(kind: LogKind, value: unknown, extra?: unknown): void;

  setLogLevel(level: number): this {
    this.logLevel = level;
    return this;
  }

  /**
   * Levels are bits, so one shared bit is enough: an adapter set to Error | Info accepts either
   * kind.
   */
  checkLogLevel(level: number): boolean {
    return (this.logLevel & level) > 0;
  }

  error(error: unknown, extra?: unknown): this {
    if (this.accepts(LogLevels.Error, 'shouldSendError', error, extra)) this.report('error', error, extra);
    return this;
  }

  warning(message: unknown, extra?: unknown): this {
    if (this.accepts(LogLevels.Warning, 'shouldSendWarning', message, extra)) this.report('warning', message, extra);
    return this;
  }

  info(message: unknown, extra?: unknown): this {
    if (this.accepts(LogLevels.Info, 'shouldSendInfo', message, extra)) this.report('info', message, extra);
    return this;
  }

  debug(..._values: unknown[]): this {
    return this;
  }

  setUser(_user: LogUser | null): this {
    return this;
  }

  setTags(_tags: Record<string, string>): this {
    return this;
  }

  setFlags(flags: Record<string, boolean>): this {
    this.flags = flags;
    return this;
  }

  /**
   * Goes through setFlags with a merged copy, so an override of setFlags also sees single flags,
   * and as part of the full set.
   */
  setFlag(key: string, value: boolean): this {
    return this.setFlags({ ...this.flags, [key]: value });
  }

  /**
   * The level comes first, so filters are not asked about a kind that is off. With no filters, the
   * level alone decides.
   */
  private accepts(level: number, question: keyof LoggerFilter, value: unknown, extra: unknown): boolean {
    return this.checkLogLevel(level) && this.filters.every((filter) => filter[question](value, extra));
  }
}
