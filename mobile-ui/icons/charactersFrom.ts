/** Gives the names consecutive characters, beginning at a code point. */
export function charactersFrom<Name extends string>(first: number, names: readonly Name[]): Record<Name, string> {
  return Object.fromEntries(names.map((name, index) => [name, String.fromCharCode(first + index)])) as Record<
    Name,
    string
  >;
}
