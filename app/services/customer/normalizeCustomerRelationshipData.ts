import { readList } from 'app/services/readList';
import { isRecord } from 'app/utils/isRecord';
import {
  type CustomerRelationship,
  CustomerRelationshipNature,
  type RelationshipsByNature,
} from './CustomerRelationship';

const NATURES: unknown[] = Object.values(CustomerRelationshipNature);

/** Groups the server's records by nature, in its order. It sends a single record without a list around it. */
export function normalizeCustomerRelationshipData(data: unknown): RelationshipsByNature | undefined {
  if (data === undefined || data === null) return undefined;
  const byNature: RelationshipsByNature = {};
  for (const relationship of readList([data].flat(), toRelationship, 'relationships')) {
    byNature[relationship.nature] = [...(byNature[relationship.nature] ?? []), relationship];
  }
  return byNature;
}

function toRelationship(record: unknown): CustomerRelationship | undefined {
  return isRelationship(record) ? { ...record, active: true } : undefined;
}

function isRelationship(record: unknown): record is CustomerRelationship {
  return (
    isRecord(record) && record.id !== undefined && record.targetUserId !== undefined && NATURES.includes(record.nature)
  );
}
