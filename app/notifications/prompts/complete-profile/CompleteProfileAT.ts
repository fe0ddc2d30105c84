import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const completing = { scope: SCOPE_TYPE.Profile, subscope: SUBSCOPE_TYPE.Complete };
const alert = { ...completing, item: ITEM_TYPE.Alert };
const form = { ...completing, item: ITEM_TYPE.Form };

export const CompleteProfileAT = {
  alertView: createActionTracker({ ...alert, interaction: INTERACTION_TYPE.View }),
  rememberMeLater: createActionTracker({ ...alert, interaction: INTERACTION_TYPE.Later }),
  completeFormView: createActionTracker({ ...form, interaction: INTERACTION_TYPE.View }),
  completeFormFill: createActionTracker({ ...form, interaction: INTERACTION_TYPE.Success }),
  completeFormClose: createActionTracker({ ...form, interaction: INTERACTION_TYPE.Close }),
};
