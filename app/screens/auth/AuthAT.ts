import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const success = { scope: SCOPE_TYPE.Account, item: ITEM_TYPE.User, interaction: INTERACTION_TYPE.Success };

export const AuthAT = {
  signedIn: createActionTracker({ ...success, subscope: SUBSCOPE_TYPE.Login }),
  signedUp: createActionTracker({ ...success, subscope: SUBSCOPE_TYPE.Register }),
};
