import { SupportedCountries } from 'app/config/tables/SupportedCountries';
import type { SearchTag } from 'app/services/catalogs/SearchTag';
import type { Identifier } from 'app/services/Identifier';
import { Gender, type GenderKey } from 'app/services/professionals/Gender';
import type { ProfessionalsFilter } from 'app/services/professionals/ProfessionalsFilter';
import type { ProfessionalSearchArgs } from 'app/services/search/searchQueries';

export interface Complaint {
  taxonomyId: Identifier;
  name: string;
}

/** What is looked for: at most one of the three. */
export interface SearchQuery {
  tag?: SearchTag;
  complaint?: Complaint;
  searchTerm?: string;
}

/** Set only by the route's parameters. */
export type SearchOptions = Pick<ProfessionalSearchArgs, 'sort' | 'specificTags' | 'hasVideo'>;

export const GENDER_KEYS = Object.keys(Gender) as GenderKey[];

const PAGE_SIZE = 10;

export function reasonIdsOf({ complaint, tag }: SearchQuery): Identifier[] | undefined {
  return complaint ? [complaint.taxonomyId] : tag?.meta?.complaintIds;
}

export function toSearchArgs(
  filter: ProfessionalsFilter,
  query: SearchQuery,
  options: SearchOptions,
): ProfessionalSearchArgs {
  return {
    country: SupportedCountries.Brazil,
    limit: PAGE_SIZE,
    complaintIds: filter.typeComplaints.length > 0 ? filter.typeComplaints : reasonIdsOf(query),
    searchTerm: query.searchTerm,
    subscriptionId: filter.subscriptionId || undefined,
    genders: GENDER_KEYS.filter((key) => filter.genders[key]).map((key) => Gender[key]),
    professionalTypes: filter.typeCheckbox,
    specialties: filter.typeSpecialties,
    categories: filter.typeCategories,
    spokenLanguages: filter.typeLanguages,
    ethnicities: filter.typeEthnicities,
    ageRange: filter.typeAges,
    tags: filter.typeTags,
    required: filter.required,
    isOnline: filter.showAvailability.Online || undefined,
    sort: options.sort,
    specificTags: options.specificTags,
    hasVideo: options.hasVideo,
  };
}
