import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const offer = { scope: SCOPE_TYPE.Session, subscope: SUBSCOPE_TYPE.Before, item: ITEM_TYPE.MoodtrackerModal };

export const SuggestMoodtrackerAT = {
  open: createActionTracker({ ...offer, interaction: INTERACTION_TYPE.Display }),
  accepted: createActionTracker({ ...offer, interaction: INTERACTION_TYPE.Accept }),
  rejected: createActionTracker({ ...offer, interaction: INTERACTION_TYPE.Reject }),
};
