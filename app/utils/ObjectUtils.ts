import { isRecord } from 'app/utils/isRecord';
import isEqual from 'fast-deep-equal';

/** The entries of both, merged in depth. Where both give a value that is no record, the first one's wins. */
function deepMerge<Merged extends object>(first: Merged, second: Merged): Merged {
  const others = new Map<string, unknown>(Object.entries(second));
  const own = Object.entries(first).map(([name, value]) => {
    const other = others.get(name);
    return [name, isRecord(value) && isRecord(other) ? deepMerge(value, other) : value];
  });
  return { ...second, ...Object.fromEntries(own) };
}

/** A copy without the members that are null or absent; false, 0 and the empty text stay. */
function removeNullable<Given extends object>(record: Given) {
  const entries = Object.entries(record).filter(([, value]) => value !== null && value !== undefined);
  return Object.fromEntries(entries) as { [Name in keyof Given]?: NonNullable<Given[Name]> };
}

export const ObjectUtils = {
  deepMerge,
  removeNullable,
  deepDifferent: (a: unknown, b: unknown) => !isEqual(a, b),
};
