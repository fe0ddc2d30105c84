import { dayAt } from './dayAt';
import { PROFESSIONALS } from './professionals';

export function createBookmark(
  id: number,
  userId: string,
  professional: typeof PROFESSIONALS.helena,
  createdAt: string,
) {
  const { id: targetUserId, displayName, imageUrl, slug } = professional;
  const data = { displayName, avatar: imageUrl, slug };
  return { id, userId, targetUserId, nature: 'BOOKMARK', data, createdAt, updatedAt: createdAt };
}

export function seedRelationships(now: Date) {
  return [
    createBookmark(1, 'ana', PROFESSIONALS.helena, dayAt(now, -25, 21)),
    createBookmark(2, 'ana', PROFESSIONALS.luana, dayAt(now, -4, 12)),
    createBookmark(3, 'bruno', PROFESSIONALS.rafael, dayAt(now, -15, 8)),
  ];
}
