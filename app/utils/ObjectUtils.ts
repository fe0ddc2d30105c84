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

export const ObjectUtils = {
  deepMerge,
  deepDifferent: (a: unknown, b: unknown) => !isEqual(a, b),
};
