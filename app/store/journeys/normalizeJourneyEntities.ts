import type { JourneyDimension } from 'app/services/journeys/MyJourney';
import type { JourneyEntities } from './JourneysState';

export function normalizeJourneyEntities(dimensions: JourneyDimension[] = []): JourneyEntities {
  const entities: JourneyEntities = { dimensions: new Map(), contents: new Map() };
  for (const dimension of dimensions) {
    entities.dimensions.set(dimension.id, dimension);
    const parts = dimension.contents?.flatMap((content) => content.contents ?? []) ?? [];
    for (const part of parts) entities.contents.set(part.id, dimension.id);
  }
  return entities;
}
