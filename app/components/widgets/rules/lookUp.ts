/** The entry for a name that the server sent. An unknown name gives nothing, "constructor" included. */
export function lookUp<Entry>(table: Partial<Record<string, Entry>>, name: unknown): Entry | undefined {
  return typeof name === 'string' && Object.hasOwn(table, name) ? table[name] : undefined;
}
