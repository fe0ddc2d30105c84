import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

export const SessionsATs = {
  SessionsCopyAddress: createActionTracker({
    scope: SCOPE_TYPE.Session,
    subscope: SUBSCOPE_TYPE.Address,
    item: ITEM_TYPE.Button,
    interaction: INTERACTION_TYPE.Copy,
  }),
};
