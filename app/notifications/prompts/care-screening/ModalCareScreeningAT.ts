import type { ActionTrackerEvent, EventParams } from 'app/analytics/ActionTrackerEvent';
import { createActionTracker } from 'app/analytics/createActionTracker';
import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

function createFormTracker(event: ActionTrackerEvent) {
  const track = createActionTracker(event);
  return (payload?: EventParams) => track({ ...payload, form: FROM_TYPE.TypeformCareScreening });
}

const sheet = { scope: SCOPE_TYPE.BottomSheet, subscope: SUBSCOPE_TYPE.Triage, item: ITEM_TYPE.Form };
const survey = { scope: SCOPE_TYPE.Triage, subscope: SUBSCOPE_TYPE.Survey };

const bottomSheet = {
  modalCareScreeningView: createFormTracker({ ...sheet, interaction: INTERACTION_TYPE.View }),
  modalCareScreeningButtonPress: createFormTracker({ ...sheet, interaction: INTERACTION_TYPE.ClickButton }),
};

const typeform = {
  modalCareScreeningOpenForm: createFormTracker({
    ...survey,
    item: ITEM_TYPE.Start,
    interaction: INTERACTION_TYPE.Seen,
  }),
  modalCareScreeningFinishForm: createFormTracker({
    ...survey,
    item: ITEM_TYPE.End,
    interaction: INTERACTION_TYPE.Finished,
  }),
};

export const ModalCareScreeningAT = { bottomSheet, typeform, ...bottomSheet, ...typeform };
