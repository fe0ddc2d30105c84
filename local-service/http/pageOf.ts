import type { Fields } from './Fields';

export function pageOf<T>(records: T[], query: Fields, defaultLimit: number) {
  const offset = Math.max(0, query.number('skip', 0));
  const pageSize = Math.max(0, query.number('limit', defaultLimit));
  return { data: records.slice(offset, offset + pageSize), total: records.length, pageSize, offset };
}
