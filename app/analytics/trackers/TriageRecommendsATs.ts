import { createActionTracker, eventsOf } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const preference = (interaction: string) =>
  createActionTracker({
    scope: SCOPE_TYPE.Triage,
    subscope: SUBSCOPE_TYPE.Form,
    item: ITEM_TYPE.Preference,
    interaction,
  });

const result = eventsOf(SCOPE_TYPE.Recommendation, SUBSCOPE_TYPE.Result);
const flowForm = eventsOf(SCOPE_TYPE.flowTriage, SUBSCOPE_TYPE.Form);

export const TriageRecommendsATs = {
  preference: { open: preference(INTERACTION_TYPE.Open), finished: preference(INTERACTION_TYPE.Finished) },
  professional: {
    tryRequest: result(ITEM_TYPE.TryRequest, INTERACTION_TYPE.Click),
    requestWithNotFilter: result(ITEM_TYPE.Search, INTERACTION_TYPE.NoResults),
    close: result(ITEM_TYPE.Screen, INTERACTION_TYPE.Close),
    search: result(ITEM_TYPE.Professional, INTERACTION_TYPE.Display),
    click: result(ITEM_TYPE.Professional, INTERACTION_TYPE.Click),
    seenMoreProfessional: result(ITEM_TYPE.Professional, INTERACTION_TYPE.ClickSeenAll),
    seen: result(ITEM_TYPE.Screen, INTERACTION_TYPE.Seen),
    finished: preference(INTERACTION_TYPE.Finished),
  },
  modal: {
    seenModalFlowTriage: flowForm(ITEM_TYPE.Modal, INTERACTION_TYPE.Seen),
    rememberMeLaterModal: flowForm(ITEM_TYPE.Alert, INTERACTION_TYPE.Later),
  },
};
