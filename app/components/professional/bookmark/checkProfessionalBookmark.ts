import type { CustomerRelationship } from 'app/services/customer/CustomerRelationship';
import type { Identifier } from 'app/services/Identifier';

export function checkProfessionalBookmark({ id }: { id: Identifier }, bookmarks: CustomerRelationship[] = []): boolean {
  return bookmarks.some(({ targetUserId }) => targetUserId === id);
}
