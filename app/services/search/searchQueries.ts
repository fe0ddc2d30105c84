import type { Identifier } from 'app/services/Identifier';
import type { QueryParams } from 'app/services/sdk/HttpRequest';
import { type SortAttribute, SortAttributes } from './SortAttributes';

interface CommonArgs {
  country: string;
  searchTerm?: string;
  /** The user's subscription whose plan selects the professionals and prices them. */
  subscriptionId?: Identifier | null;
}

export interface ProfessionalSearchArgs extends CommonArgs {
  limit?: number;
  skip?: number;
  complaintIds?: (Identifier | null | undefined)[];
  /** Codes of `Gender`. */
  genders?: string[];
  professionalTypes?: string[];
  specialties?: Identifier[];
  categories?: Identifier[];
  spokenLanguages?: Identifier[];
  ethnicities?: Identifier[];
  ageRange?: Identifier[];
  tags?: Identifier[];
  required?: unknown[];
  onlyCount?: boolean;
  template?: string;
  isOnline?: boolean;
  hasVideo?: boolean;
  specificTags?: boolean;
  sort?: SortAttribute;
}

export interface SearchByReasonsArgs extends CommonArgs {
  complaintsIds?: Identifier[];
  limit?: number;
  template?: string;
}

export interface SortedSearchArgs extends CommonArgs {
  complaintsIds?: Identifier[];
  sortby: SortAttribute;
}

const BEST_MATCH_FIRST = { specificTags: false, sort: SortAttributes.Score };

const asJson = (list: unknown[] = []) => JSON.stringify(list);
const asJsonUnlessEmpty = (list?: unknown[]) => (list?.length ? asJson(list) : undefined);

function toQuery({ country, searchTerm, subscriptionId }: CommonArgs, more: QueryParams): QueryParams {
  const query = { country: country.toLowerCase(), search: searchTerm, subscriptionId, ...more };
  return Object.fromEntries(Object.entries(query).filter(([, value]) => value !== undefined && value !== null));
}

export function toSearchQuery(args: ProfessionalSearchArgs): QueryParams {
  return toQuery(args, {
    limit: args.limit ?? 10,
    skip: args.skip ?? 0,
    template: args.template,
    complaints: asJson(args.complaintIds),
    genders: asJson(args.genders),
    types: asJson(args.professionalTypes),
    specialties: asJson(args.specialties),
    categories: asJson(args.categories),
    spokenLanguages: asJson(args.spokenLanguages),
    ethnicities: asJson(args.ethnicities),
    ageRange: asJsonUnlessEmpty(args.ageRange),
    tags: asJsonUnlessEmpty(args.tags),
    required: asJsonUnlessEmpty(args.required),
    onlyCount: args.onlyCount ?? false,
    isOnline: args.isOnline || undefined,
    hasVideo: args.hasVideo || undefined,
    ...(args.specialties?.length ? BEST_MATCH_FIRST : { specificTags: args.specificTags, sort: args.sort }),
  });
}

export function toReasonsQuery(args: SearchByReasonsArgs): QueryParams {
  const { limit = 3, template, complaintsIds } = args;
  return toQuery(args, { limit, template, complaints: asJson(complaintsIds), ...BEST_MATCH_FIRST });
}

export function toSortedQuery(args: SortedSearchArgs): QueryParams {
  return toQuery(args, { sort: args.sortby, complaints: asJson(args.complaintsIds) });
}
