/** The value of a JSON text; nothing for a text that is none. Check its shape before use. */
export function parseJson(text: string | null | undefined): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}
