/** Such pages follow each other: a form is sent and its result opens, or urgent care opens over the result. */
const HANDOVER_MS = 1000;

let pages = 0;
let waiting: (() => void)[] = [];

/**
 * Whoever has a page with the public help lines open may need them now, so nothing takes that page away: what would,
 * such as the end of a refused session, waits for its end.
 */
export const helpInSight = {
  /** For a page that shows the lines. Returns what ends its hold. */
  hold(): () => void {
    pages += 1;
    return () => void setTimeout(release, HANDOVER_MS);
  },

  isHeld: () => pages > 0,

  /** At once while no page shows the lines. */
  afterwards(act: () => void): void {
    if (pages > 0) waiting.push(act);
    else act();
  },
};

function release(): void {
  pages -= 1;
  if (pages > 0) return;
  const acts = waiting;
  waiting = [];
  for (const act of acts) act();
}
