import type { ProfessionalsFilter } from './ProfessionalsFilter';

/** How many fields narrow the search, however many entries each of them holds. */
export function calcNumFilters(filter: ProfessionalsFilter): number {
  const flags = [filter.genders, filter.showAvailability].filter((record) => Object.values(record).some(Boolean));
  const lists = Object.entries(filter).filter(([name, list]) => name.startsWith('type') && list?.length > 0);
  return (filter.subscriptionId ? 1 : 0) + flags.length + lists.length;
}
