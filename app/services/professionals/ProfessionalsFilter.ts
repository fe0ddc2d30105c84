import type { Identifier } from 'app/services/Identifier';
import type { GenderKey } from './Gender';

export interface ProfessionalsFilter {
  /** The accepted professions. */
  typeCheckbox: string[];
  typeCategories: Identifier[];
  typeSpecialties: Identifier[];
  typeComplaints: Identifier[];
  typeLanguages: Identifier[];
  typeEthnicities: Identifier[];
  typeTags: Identifier[];
  typeAges: Identifier[];
  genders: Record<GenderKey | 'All', boolean>;
  ratings: Record<1 | 2 | 3 | 4 | 5, boolean>;
  dayTime: Record<1 | 2 | 3, boolean>;
  showAvailability: Record<'Online' | 'Today' | 'Tomorrow' | 'All', boolean>;
  priceValues: [number, number];
  /** Criteria that the server applied to a matchmaking result. */
  required: unknown[];
  /** The plan that selects and prices the professionals; null chooses none. */
  subscriptionId?: Identifier | null;
}
