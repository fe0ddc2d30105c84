import type { EventParams } from 'app/analytics/ActionTrackerEvent';
import { SearchProfessionalsAT } from 'app/analytics/trackers/SearchProfessionalsAT';
import type { TrackerParams } from 'app/navigation/tracker-params/DefaultKeysToTracker';
import { applicablePrice, getProfessionalPrice } from 'app/services/professionals/getProfessionalPrice';
import { normalizeFeaturedProfessionalPayload } from 'app/services/professionals/normalizeFeaturedProfessionalPayload';
import type { Professional } from 'app/services/professionals/Professional';
import type { ProfessionalSearchResult } from 'app/services/search/VelmoriProfessionalSearchServiceImplementation';

const priceOf = (professional: Professional) => applicablePrice(getProfessionalPrice(professional));

/** What every press on a card reports. Positions count from 1. */
export function cardFacts(professional: Professional, index: number): EventParams {
  const { id: professionalId, isOnline } = professional;
  return { professionalId, isOnline, position: index + 1, price: priceOf(professional) };
}

export function searchCardTrackingPayload(professional: Professional, index: number, trackerParams: TrackerParams) {
  const featured = normalizeFeaturedProfessionalPayload(professional.featuredProfessional);
  return { ...cardFacts(professional, index), ...trackerParams, ...featured };
}

export function trackImpression(professional: Professional, index: number, trackerParams: TrackerParams): void {
  const featured = normalizeFeaturedProfessionalPayload(professional.featuredProfessional);
  SearchProfessionalsAT.professionalImpression({
    ...featured,
    professionalId: professional.id,
    index: index + 1,
    ...trackerParams,
  });
}

interface PageFacts {
  searchTerm?: string;
  hasFilters: boolean;
  offset: number;
  trackerParams: TrackerParams;
}

export function trackPage(
  page: ProfessionalSearchResult,
  { searchTerm = '', hasFilters, offset, trackerParams }: PageFacts,
): void {
  const first = page.professionals.slice(0, 3);
  SearchProfessionalsAT.resultsDisplay({
    searchTerm,
    hasFilters,
    totalResults: page.total,
    onlineResults: page.totalOnline,
    offset,
    firstProfessionals: first.map(({ id }) => id),
    firstPrices: first.map(priceOf),
    ...trackerParams,
  });
}
