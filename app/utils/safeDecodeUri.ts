/** `decodeURIComponent` for texts from outside: one with a broken escape comes back as it is. */
export function safeDecodeUri(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
