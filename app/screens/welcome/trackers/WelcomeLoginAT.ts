import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

export const WelcomeLoginAT = {
  success: createActionTracker({
    scope: SCOPE_TYPE.Welcome,
    subscope: SUBSCOPE_TYPE.Login,
    item: ITEM_TYPE.User,
    interaction: INTERACTION_TYPE.Success,
  }),
};
