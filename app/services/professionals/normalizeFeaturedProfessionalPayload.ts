import type { FeaturedProfessional } from './FeaturedProfessional';

interface FeaturedProfessionalPayload {
  featuredProfessional?: boolean;
  availability?: number;
  courtesySession?: boolean;
  voucherId?: string;
  newProfessional?: boolean;
}

/** The badges as flat fields, for events and route parameters. What the record does not say is left out. */
export function normalizeFeaturedProfessionalPayload(
  featured: FeaturedProfessional | null | undefined,
): FeaturedProfessionalPayload {
  const fields: FeaturedProfessionalPayload = {
    featuredProfessional: featured?.popular?.displayBadge,
    availability: featured?.popular?.remainingAvailability,
    courtesySession: featured?.courtesySession?.displayBadge,
    voucherId: featured?.courtesySession?.voucherId,
    newProfessional: featured?.new?.displayBadge,
  };
  return Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined && value !== null));
}
