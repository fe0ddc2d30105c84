import { isRecord } from 'app/utils/isRecord';
import { initialFilter } from './initialFilter';
import type { ProfessionalsFilter } from './ProfessionalsFilter';

/** A whole filter from what a link or the storage gave: a field that is absent, or of another kind, has its default. */
export function toProfessionalsFilter(given: unknown): ProfessionalsFilter {
  const fields = isRecord(given) ? given : {};
  const checked = Object.entries(initialFilter).map(([name, initial]) => {
    const value = fields[name];
    if (Array.isArray(initial)) return [name, Array.isArray(value) ? value : initial];
    return [name, isRecord(value) ? { ...initial, ...value } : initial];
  });
  const { subscriptionId: id } = fields;
  const hasPlanChoice = id === null || typeof id === 'string' || typeof id === 'number';
  return { ...initialFilter, ...Object.fromEntries(checked), ...(hasPlanChoice && { subscriptionId: id }) };
}
