import { daysInSeconds } from './daysInSeconds';

/** `lastTry` is in Unix seconds, and 0 for a prompt that was never answered. */
export function isPromptDue(lastTry: number, retryDays: number, nowInMs: number): boolean {
  return lastTry === 0 || nowInMs / 1000 >= lastTry + daysInSeconds(retryDays);
}
