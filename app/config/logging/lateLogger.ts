import type { Logger } from './Logger';

let logger: Logger | undefined;
const waiting: ((logger: Logger) => void)[] = [];

/** For the modules that the logger is built from, which cannot import it. Entries wait until it exists. */
export function withLogger(log: (logger: Logger) => void): void {
  if (logger) log(logger);
  else waiting.push(log);
}

export function provideLogger(built: Logger): void {
  logger = built;
  for (const log of waiting.splice(0)) log(built);
}
