import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const alert = { scope: SCOPE_TYPE.Notification, subscope: SUBSCOPE_TYPE.Activate, item: ITEM_TYPE.Alert };

export const NotificationAT = {
  alertView: createActionTracker({ ...alert, interaction: INTERACTION_TYPE.View }),
  rememberMeLater: createActionTracker({ ...alert, interaction: INTERACTION_TYPE.Later }),
  // Despite its name it sends "later" too. Reports tell the two events apart by `days`, which this one lacks.
  activatePress: createActionTracker({ ...alert, interaction: INTERACTION_TYPE.Later }),
};
