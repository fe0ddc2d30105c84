import { compareVersions } from './compareVersions';

/**
 * Whether a version lies in a range as npm writes them: ">=1.2.0 <2", "^1.2", "~1.2.3", "1.x", "1.0.0 - 1.4.0",
 * with "||" between alternatives. Throws when the version or a bound cannot be read.
 */
export function satisfiesVersionRange(version: string | number, range: string): boolean {
  return range.split('||').some((alternative) =>
    alternative
      .replace(/(\S+)\s+-\s+(\S+)/, '>=$1 <=$2')
      .replace(/([<>=^~])\s+/g, '$1')
      .trim()
      .split(/\s+/)
      .every((condition) => meets(version, condition)),
  );
}

function meets(version: string | number, condition: string): boolean {
  const [, operator, written = ''] = /^(>=|<=|[<>=^~])?v?(.*)$/.exec(condition) ?? [];
  const bound = written.replace(/(^|\.)[x*](\.[x*])*$/i, '');
  if (!bound) return true;

  const order = compareVersions(version, bound);
  const parts = bound
    .replace(/[-+].*/, '')
    .split('.')
    .map(Number);
  const isBelowNext = (place: number) =>
    compareVersions(version, `${[...parts.slice(0, place), (parts[place] ?? 0) + 1].join('.')}-0`) < 0;
  // A short bound stands for all versions that begin with it.
  const isAtMost = parts.length < 3 ? isBelowNext(parts.length - 1) : order <= 0;

  switch (operator) {
    case '>=':
      return order >= 0;
    case '<':
      return order < 0;
    case '<=':
      return isAtMost;
    case '>':
      return !isAtMost;
    case '~':
      return order >= 0 && isBelowNext(Math.min(1, parts.length - 1));
    case '^':
      return order >= 0 && isBelowNext(parts.findIndex((part, place) => part > 0 || place === parts.length - 1));
    default:
      return order >= 0 && isAtMost;
  }
}
