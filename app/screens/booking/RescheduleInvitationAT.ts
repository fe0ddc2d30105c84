import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

export const RescheduleInvitationAT = {
  screenView: createActionTracker({
    scope: SCOPE_TYPE.Reschedule,
    subscope: SUBSCOPE_TYPE.Invitation,
    item: ITEM_TYPE.Screen,
    interaction: INTERACTION_TYPE.View,
  }),
  confirmRescheduling: createActionTracker({
    scope: SCOPE_TYPE.Session,
    subscope: SUBSCOPE_TYPE.Reschedule,
    item: ITEM_TYPE.Invite,
    interaction: INTERACTION_TYPE.Confirm,
  }),
};
