import type { Identifier } from 'app/services/Identifier';

export const CustomerRelationshipNature = {
  Bookmark: 'BOOKMARK',
  Link: 'LINK',
  Invite: 'INVITE',
} as const;

export type CustomerRelationshipNature = (typeof CustomerRelationshipNature)[keyof typeof CustomerRelationshipNature];

export interface CustomerRelationship {
  /** Negative until the server has given one. */
  id: Identifier;
  userId: string;
  /** The professional. */
  targetUserId: Identifier;
  data?: { displayName?: string; avatar?: string; slug?: string };
  nature: CustomerRelationshipNature;
  /** ISO 8601. */
  createdAt?: string;
  updatedAt?: string;
  /** The server has not confirmed it yet. */
  isTemporary?: boolean;
  /** False while its removal is pending; lists show active ones only. */
  active?: boolean;
}

export type RelationshipsByNature = Partial<Record<CustomerRelationshipNature, CustomerRelationship[]>>;
