import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const modal = { scope: SCOPE_TYPE.Recommendation, subscope: SUBSCOPE_TYPE.Medical, item: ITEM_TYPE.Modal };

export const crossRecommendationModalAT = {
  seen: createActionTracker({ ...modal, interaction: INTERACTION_TYPE.Seen }),
  clicked: createActionTracker({ ...modal, interaction: INTERACTION_TYPE.ClickButton }),
  closed: createActionTracker({ ...modal, interaction: INTERACTION_TYPE.Close }),
};
