import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const result = { scope: SCOPE_TYPE.Matchmaking, subscope: SUBSCOPE_TYPE.Results, item: ITEM_TYPE.Item };

export const MatchmakingAT = {
  bookmarkProfessional: createActionTracker({ ...result, interaction: INTERACTION_TYPE.Bookmark }),
  unbookmarkProfessional: createActionTracker({ ...result, interaction: INTERACTION_TYPE.Unbookmark }),
};
