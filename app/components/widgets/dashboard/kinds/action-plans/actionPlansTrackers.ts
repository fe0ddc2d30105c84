import { eventsOf } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';
import type { ActionPlansActivity } from 'app/services/action-plans/ActionPlansService';

const tracker = eventsOf(SCOPE_TYPE.ActionPlans, SUBSCOPE_TYPE.Activity);

export const ActionPlansActivityCardTracker = {
  seen: tracker(ITEM_TYPE.Card, INTERACTION_TYPE.View),
  expand: tracker(ITEM_TYPE.Card, INTERACTION_TYPE.Expand),
  openAttachment: tracker(ITEM_TYPE.Attachment, INTERACTION_TYPE.Open),
};

export const ActionPlansActivityModalTracker = {
  seen: tracker(ITEM_TYPE.Modal, INTERACTION_TYPE.View),
  conclude: tracker(ITEM_TYPE.Modal, INTERACTION_TYPE.Conclude),
  cancel: tracker(ITEM_TYPE.Modal, INTERACTION_TYPE.Cancel),
};

export const activityPayloadOf = ({ id, attachments }: ActionPlansActivity) => ({
  activity: id,
  attachmentCount: attachments?.length ?? 0,
});
