const listeners = new Set<() => void>();
let count = 0;

function change(by: 1 | -1) {
  const wasUp = cover.isUp();
  count += by;
  if (cover.isUp() !== wasUp) for (const listener of [...listeners]) listener();
}

/** Up while something that is no screen, such as a call, lies over all screens: what belongs to a screen waits. */
export const cover = {
  isUp: () => count > 0,
  subscribe(onChange: () => void): () => void {
    listeners.add(onChange);
    return () => void listeners.delete(onChange);
  },
  /** Gives the function that takes the cover away again. */
  raise(): () => void {
    change(1);
    return () => change(-1);
  },
};
