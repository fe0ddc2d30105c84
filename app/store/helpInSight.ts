/** How long to wait after a page with the help lines closes: the next, such as a form's result, may show them too. */
const HANDOVER_MS = 1000;

let pages = 0;
let waiting: (() => void)[] = [];

/**
 * Somebody who has the public help lines on screen may need them now. So whatever would take their page away, such as
 * the sign-out after a refused session, waits until no such page is left.
 */
export const helpInSight = {
  /** For a page that shows the lines. Returns the function that ends its hold. */
  hold(): () => void {
    pages += 1;
    return () => void setTimeout(release, HANDOVER_MS);
  },

  isHeld: () => pages > 0,

  /** Calls `act` as soon as no page shows the lines. */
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
