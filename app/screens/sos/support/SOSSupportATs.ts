import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const support = { scope: SCOPE_TYPE.SOS, subscope: SUBSCOPE_TYPE.Support, item: ITEM_TYPE.Screen };

export const SOSSupportATs = {
  seen: createActionTracker({ ...support, interaction: INTERACTION_TYPE.Seen }),
  clicked: createActionTracker({ ...support, interaction: INTERACTION_TYPE.Click }),
};
