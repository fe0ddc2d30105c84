/** The two characters, backslash and "n", with which the server's titles ask for a new line. */
export const LINE_BREAK_MARKER = '\\n';

/** A title or subtitle from the server, as it is to be shown. Anything but a text gives the empty one. */
export function getScapedText(text: unknown): string {
  return typeof text === 'string' ? text.replaceAll(LINE_BREAK_MARKER, '\n') : '';
}
