import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { isRecord } from 'app/utils/isRecord';
import { shallowEqual } from 'react-redux';

export type StoreValues = Record<string, string | number | undefined>;

/** The store's values at the given paths, such as "account.corporateSubscriptions.data[].planId|join:,". */
export function useSelectorWithPaths(paths: Record<string, string>): StoreValues {
  return useAppSelector(
    (state) => Object.fromEntries(Object.entries(paths).map(([name, path]) => [name, readPath(state, path)])),
    shallowEqual,
  );
}

/** Whether the store holds the value by now, or the whole list, which may be empty. */
export function hasCome(root: unknown, path: string): boolean {
  const [untilList = ''] = path.split('[]');
  return walk(root, untilList.split('.')).some((value) => value !== undefined && value !== null);
}

/** Only a text or a number is ever given, so that a careless path cannot send a whole record away. */
export function readPath(root: unknown, path: string): string | number | undefined {
  const [names = '', separator] = path.split('|join:');
  const values = walk(root, names.split('.')).filter((value) => typeof value === 'string' || typeof value === 'number');
  return separator === undefined ? values[0] : values.join(separator);
}

function walk(value: unknown, [name, ...rest]: string[]): unknown[] {
  if (name === undefined) return [value];
  if (!isRecord(value)) return [];
  if (!name.endsWith('[]')) return walk(value[name], rest);
  const list = value[name.slice(0, -2)];
  return Array.isArray(list) ? list.flatMap((element) => walk(element, rest)) : [];
}
