import { LINE_BREAK_MARKER } from './getScapedText';

/** What stands before the marker is drawn in regular weight, what follows it in bold. A third part is dropped. */
export function splitTitle(title: string): { normalTitle?: string; linkTitle: string } {
  const [first = '', second] = title.split(LINE_BREAK_MARKER);
  return second === undefined ? { linkTitle: first } : { normalTitle: first + LINE_BREAK_MARKER, linkTitle: second };
}
