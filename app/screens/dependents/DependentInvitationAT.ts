import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const tracker = (subscope: string, item: string, interaction: string) =>
  createActionTracker({ scope: SCOPE_TYPE.Dependent, subscope, item, interaction });

export const DependentInvitationAT = {
  registrationScreen: tracker(SUBSCOPE_TYPE.Register, ITEM_TYPE.Screen, INTERACTION_TYPE.Seen),
  successScreen: tracker(SUBSCOPE_TYPE.Success, ITEM_TYPE.Screen, INTERACTION_TYPE.Seen),
  save: tracker(SUBSCOPE_TYPE.Register, ITEM_TYPE.Button, INTERACTION_TYPE.Save),
};
