import type { TrackerParams } from 'app/navigation/tracker-params/DefaultKeysToTracker';
import type { SearchTag } from 'app/services/catalogs/SearchTag';
import type { Identifier } from 'app/services/Identifier';
import type { ProfessionalsFilter } from 'app/services/professionals/ProfessionalsFilter';

export const SearchProfessionalsRoutes = {
  Root: 'SearchProfessional::Root',
  Search: 'SearchProfessional',
  AllCategories: 'SearchProfessional::AllCategories',
} as const;

type FilterField = Exclude<keyof ProfessionalsFilter, 'subscriptionId'>;

/** A prepared search. Each field of the filter comes as a JSON text, or as a list of numbers or JSON texts. */
export interface SearchParams extends TrackerParams, Partial<Record<FilterField, unknown>> {
  title?: string;
  tag?: SearchTag | string;
  tagId?: number | string;
  complaint?: { taxonomyId: Identifier; name: string } | string;
  searchTerm?: string;
  subscriptionId?: Identifier | null;
  /** Stands for the user's active subscription of that plan. */
  planId?: string;
  sort?: string;
  /** "true" or "false". */
  specificTags?: string;
  hasVideo?: string;
  /** True, or the JSON text of the filter fields whose sections open: one name or a list. */
  withOpenedFilter?: boolean | string | string[];
}

declare module 'app/navigation/RouteParams' {
  interface RouteParams {
    [SearchProfessionalsRoutes.Search]: SearchParams;
  }
}
