import { isRecord } from 'app/utils/isRecord';

function kindOf(value: unknown) {
  if (value === null || value === undefined) return 'nothing';
  if (Array.isArray(value)) return 'list';
  return isRecord(value) ? 'record' : 'single';
}

/** An entry has nothing where every built-in one has something: a speed without its value, a question without its text. */
function isHollow(entry: unknown, builtIn: unknown[]): boolean {
  if (!isRecord(entry) || builtIn.length === 0) return false;
  const isNeeded = (name: string) => builtIn.every((known) => isRecord(known) && kindOf(known[name]) !== 'nothing');
  return Object.keys(entry).some((name) => entry[name] === null && isNeeded(name));
}

/**
 * The remote value, but the built-in one wherever the remote one is of another kind: nothing, say, or a record where a
 * list belongs. Entries that can only be a slip are left out. Fields that the remote value lacks are not filled in.
 */
export function fitToDefault(value: unknown, builtIn: unknown): unknown {
  if (kindOf(value) !== kindOf(builtIn)) return builtIn;
  if (Array.isArray(value) && Array.isArray(builtIn)) {
    const kinds = builtIn.map(kindOf);
    const fitting = value.filter((entry) => (kinds.length > 0 ? kinds.includes(kindOf(entry)) : entry !== null));
    return fitting.filter((entry) => !isHollow(entry, builtIn));
  }
  if (!isRecord(value) || !isRecord(builtIn)) return value;
  const fields = Object.entries(value).map(([name, field]) => {
    const known = Object.hasOwn(builtIn, name) ? builtIn[name] : undefined;
    return [name, kindOf(known) === 'nothing' ? field : fitToDefault(field, known)] as const;
  });
  return Object.fromEntries(fields.filter(([, field]) => field !== null));
}
