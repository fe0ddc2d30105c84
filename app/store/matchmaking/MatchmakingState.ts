import type { Identifier } from 'app/services/Identifier';
import type { CategoryWeight } from 'app/services/matchmaking/MatchmakingCategoriesData';
import type { MatchmakingDynamicStep } from 'app/services/matchmaking/MatchmakingDynamicStep';
import type { MatchmakingReasonsData } from 'app/services/matchmaking/MatchmakingReasonsData';
import type { Professional } from 'app/services/professionals/Professional';
import type { ProfessionalsFilter } from 'app/services/professionals/ProfessionalsFilter';

export interface MatchmakingFilters extends ProfessionalsFilter {
  reasons: Identifier[];
  /** How much each kind of preference matters to the user. */
  categories: CategoryWeight[];
  approach?: Identifier;
  /** Texts, not booleans: the server takes them so. */
  hasVideo: 'true' | 'false';
  specificTags: 'true' | 'false';
  sort: string;
}

export interface MatchmakingState {
  /** The offset of the page in `professionals`. */
  skip: number;
  isCompleted: boolean;
  /** A completed questionnaire was opened again. */
  editing: boolean;
  professionals: { data?: Professional[]; error?: unknown; isLoading: boolean };
  reasons?: MatchmakingReasonsData;
  filters: MatchmakingFilters;
  /** Further steps that the server asks for. */
  dynamicSteps?: MatchmakingDynamicStep[];
  searchFilterApplied?: { required?: unknown[] };
}
