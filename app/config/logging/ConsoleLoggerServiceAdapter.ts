import { AdapterNames } from './AdapterNames';
import { LoggerAdapter, type LogKind } from './LoggerAdapter';
import { redact } from './redact';

/** The development build's console. Nothing else in the app writes there. */
export class ConsoleLoggerServiceAdapter extends LoggerAdapter {
  readonly adapterName = AdapterNames.Console;

  report(kind: LogKind, value: unknown, extra?: unknown): void {
    print(kind, extra === undefined ? [value] : [value, extra]);
  }

  override debug(...values: unknown[]): this {
    print('debug', values);
    return this;
  }
}

function print(kind: LogKind | 'debug', values: unknown[]): void {
  // `console.error` and `console.warn` would cover the screen with an overlay for failures that the app has handled.
  // biome-ignore lint/suspicious/noConsole: this adapter is the app's one way to the console.
  console.log(`[${kind}]`, ...values.map(redact));
}
