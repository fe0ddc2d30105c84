/** Scheme, host and port of an absolute address; nothing for any other text. */
export function originOf(address: string): string | undefined {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
}
