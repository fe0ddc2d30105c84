/** Without the endless decimals that dividing a range leaves. */
export function plainNumber(value: number): string {
  return String(Number(value.toFixed(2)));
}
