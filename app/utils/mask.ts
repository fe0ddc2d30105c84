/** In a pattern "9" stands for a digit and "*" for any character; all else is written as it stands. */
export type MaskPattern = string;
type Patterns = MaskPattern | readonly MaskPattern[];

const isSlot = (token: string) => token === '9' || token === '*';
const isDigit = (character: string) => character >= '0' && character <= '9';

function fill(text: string, pattern: MaskPattern) {
  const rest = [...text];
  let formatted = '';
  // Separators appear only with the character after them, or backspace could never get past one.
  let separators = '';
  let filled = 0;
  for (const token of pattern) {
    if (!isSlot(token)) {
      if (rest[0] === token) rest.shift();
      separators += token;
      continue;
    }
    const found = token === '9' ? rest.findIndex(isDigit) : 0;
    const character = rest[found];
    if (character === undefined) break;
    rest.splice(0, found + 1);
    formatted += separators + character;
    separators = '';
    filled += 1;
  }
  return { formatted, filled, missing: [...pattern].filter(isSlot).length - filled };
}

/** Of several patterns, the one that takes most of the text; among those a complete one, else the first. */
function fillBest(text: string, patterns: Patterns) {
  const results = [patterns].flat().map((pattern) => fill(text, pattern));
  const most = Math.max(...results.map(({ filled }) => filled));
  const fullest = results.filter(({ filled }) => filled === most);
  return fullest.find(({ missing }) => missing === 0) ?? fullest[0];
}

/** The one formatter for what is typed into documents, phone numbers, postal codes and dates. */
export const mask = {
  digits(text: string): string {
    return text.replace(/\D/g, '');
  },

  /** Formats a bare or already formatted text. An empty list of patterns takes any number of digits. */
  apply(text: string, patterns: Patterns): string {
    return fillBest(text, patterns)?.formatted ?? mask.digits(text);
  },

  isComplete(text: string, patterns: Patterns): boolean {
    return (fillBest(text, patterns)?.missing ?? 0) === 0;
  },

  /**
   * A number within bounds, as wide as the upper one, such as a day or a month. A first digit that no other can
   * follow gets its leading zero ("4" of 1 to 31 is "04"); a digit that would leave the bounds is refused.
   */
  range(text: string, from: number, to: number): { text: string; isComplete: boolean } {
    const width = String(to).length;
    const canBegin = (start: string) =>
      Number(start.padEnd(width, '0')) <= to && Number(start.padEnd(width, '9')) >= from;
    let result = '';
    for (const digit of mask.digits(text)) {
      if (result.length === width) break;
      const candidates = result ? [result + digit] : [digit, digit.padStart(width, '0')];
      result = candidates.find(canBegin) ?? result;
    }
    return { text: result, isComplete: result.length === width };
  },
};
