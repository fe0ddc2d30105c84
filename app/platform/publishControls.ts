/** For browser tests and the developer's console: `velmori.recorded('clipboard')`. */
export function publishControls(controls: object): void {
  Object.assign(globalThis, { velmori: controls });
}
