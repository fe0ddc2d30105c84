import { isRecord } from 'app/utils/isRecord';
import type { LoggerAdapter, LogUser } from './LoggerAdapter';

/** Hands every entry to its adapters. It never throws: its callers are usually inside a `catch` already. */
export class Logger {
  private readonly adapters: LoggerAdapter[] = [];

  addAdapter(adapter: LoggerAdapter): void {
    this.adapters.push(adapter);
  }

  error(error: unknown, extra?: object): void {
    this.tell((adapter) => adapter.error(error, extra));
  }

  warning(value: unknown, extra?: object): void {
    this.tell((adapter) => adapter.warning(value, extra));
  }

  info(message: string, data?: unknown): void {
    this.tell((adapter) => adapter.info(message, data));
  }

  debug(...values: unknown[]): void {
    this.tell((adapter) => adapter.debug(...values));
  }

  /** For an error that must reach the crash reporters whatever their levels and filters. */
  unrestricted(): Pick<Logger, 'error'> {
    return { error: (error, extra) => this.tell((adapter) => adapter.report('error', error, extra)) };
  }

  setUser<User extends LogUser>(user: User | null): void {
    this.tell((adapter) => adapter.setUser(user));
  }

  setTags(tags: Record<string, string>): this {
    this.tell((adapter) => adapter.setTags(tags));
    return this;
  }

  /** Bound, since it is handed on as the flag provider's change handler. */
  readonly setFlags = (flags: Record<string, boolean>): void => {
    this.tell((adapter) => adapter.setFlags(flags));
  };

  /** Takes a list of `{ adapter, level }` from remote configuration; whatever has another shape changes nothing. */
  setRemoteAdaptersLogLevel(levels: unknown): void {
    for (const entry of Array.isArray(levels) ? levels : []) {
      if (!isRecord(entry) || typeof entry.level !== 'number') continue;
      this.adapters.find(({ adapterName }) => adapterName === entry.adapter)?.setLogLevel(entry.level);
    }
  }

  private tell(message: (adapter: LoggerAdapter) => void): void {
    for (const adapter of this.adapters) {
      try {
        message(adapter);
      } catch {
        // A failing adapter has nowhere to be reported, and the others must still get the entry.
      }
    }
  }
}
