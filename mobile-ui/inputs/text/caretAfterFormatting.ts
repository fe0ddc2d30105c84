const isContent = (character: string) => /[\p{L}\p{N}]/u.test(character);

/** Where the caret belongs once `typed` has been rewritten as `formatted`: after the same letter or digit. */
export function caretAfterFormatting(typed: string, caret: number, formatted: string): number {
  if (caret === typed.length) return formatted.length;
  const result = formatted.toLowerCase();
  let position = 0;
  for (const character of [...typed.slice(0, caret).toLowerCase()].filter(isContent)) {
    // What the mask refused is not found, and leaves the caret where it was.
    position = result.indexOf(character, position) + 1 || position;
  }
  return position;
}
