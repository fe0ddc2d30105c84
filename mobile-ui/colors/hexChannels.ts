/** Red, green and blue of "#rgb" or "#rrggbb", each from 0 to 255. */
export function hexChannels(hex: string): [red: number, green: number, blue: number] {
  const digits = hex.length === 4 ? hex.slice(1).replace(/./g, '$&$&') : hex.slice(1);
  const channel = (at: number) => Number.parseInt(digits.slice(at, at + 2), 16);
  return [channel(0), channel(2), channel(4)];
}
