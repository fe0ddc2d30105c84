/** What a browser test chose before the app started, with `localStorage.setItem('velmori.<name>', value)`. */
export function startSwitch(name: string): string | undefined {
  try {
    return localStorage.getItem(`velmori.${name}`) ?? undefined;
  } catch {
    // Phones have no such storage, and a browser may forbid it.
    return undefined;
  }
}
