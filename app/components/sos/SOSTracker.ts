import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const trackerOf = (interaction: string) =>
  createActionTracker({
    scope: SCOPE_TYPE.SOS,
    subscope: SUBSCOPE_TYPE.Emergency,
    item: ITEM_TYPE.Screen,
    interaction,
  });

export const SOSTracker = {
  open: trackerOf(INTERACTION_TYPE.OpenModal),
  close: trackerOf(INTERACTION_TYPE.CloseModal),
  failure: trackerOf(INTERACTION_TYPE.Error),
  retry: trackerOf(INTERACTION_TYPE.Retry),
  openEmbedded: trackerOf(INTERACTION_TYPE.OpenEmbedded),
  closedEmbedded: trackerOf(INTERACTION_TYPE.CloseEmbedded),
  callStarted: trackerOf(INTERACTION_TYPE.CallStarted),
  callAccepted: trackerOf(INTERACTION_TYPE.CallAccepted),
  callCompleted: trackerOf(INTERACTION_TYPE.CallCompleted),
  callCanceled: trackerOf(INTERACTION_TYPE.CallCanceled),
  addedToQueue: trackerOf(INTERACTION_TYPE.AddedToQueue),
  removedFromQueue: trackerOf(INTERACTION_TYPE.RemovedFromQueue),
  // The reports know a request by phone under this interaction.
  v1Request: trackerOf(INTERACTION_TYPE.RemovedFromQueue),
};
