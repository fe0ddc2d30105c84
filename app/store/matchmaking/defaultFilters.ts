import { initialFilter } from 'app/services/professionals/initialFilter';
import type { MatchmakingFilters } from './MatchmakingState';

export const defaultFilters: MatchmakingFilters = {
  ...initialFilter,
  reasons: [],
  categories: [],
  hasVideo: 'true',
  specificTags: 'false',
  sort: 'score',
};
