/** How far the phone's clock is ahead of the servers'. */
let aheadMs = 0;

/**
 * Corrects `aheadMs` by a reply's `Date` header, which tells whole seconds. The server wrote it between `sentAt` and
 * now: only a difference that this can't explain counts, so a slow answer changes nothing.
 */
export function noteServerDate(date: string | null | undefined, sentAt: number): void {
  const answeredAt = Date.parse(date ?? '');
  if (Number.isNaN(answeredAt)) return;
  const atLeast = sentAt - answeredAt - 1000;
  const atMost = Date.now() - answeredAt;
  aheadMs = Math.min(Math.max(aheadMs, atLeast), atMost);
}

/** The servers' time now, for deadlines that a server has set. Many phones are minutes fast or slow. */
export function serverNow(): number {
  return Date.now() - aheadMs;
}
