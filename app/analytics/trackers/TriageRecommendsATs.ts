import { createActionTracker } from 'app/analytics/createActionTracker';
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

export const TriageRecommendsATs = {
  preference: { open: preference(INTERACTION_TYPE.Open) },
};
