import type { IOwnRating } from 'local-service/data/professionalRatings';
import type { Service } from 'local-service/Service';

/** Each person has one rating on a professional's profile: a new one takes its place. */
export function savePublicRating(service: Service, rating: Omit<IOwnRating, 'id' | 'createdAt'>): void {
  const others = service.state.professionalRatings.filter(
    ({ userId, professionalId }) => userId !== rating.userId || professionalId !== rating.professionalId,
  );
  const saved = { ...rating, id: service.nextId(), createdAt: service.now().toISOString() };
  service.state.professionalRatings = [saved, ...others];
}
