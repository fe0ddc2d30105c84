/** A value as it can be written into a page's script: JSON that cannot close the script's element. */
export function inScript(value: unknown): string {
  return JSON.stringify(value ?? null).replaceAll('<', '\\u003c');
}
