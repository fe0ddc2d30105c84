import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const tracker = (subscope: string, item: string, interaction: string) =>
  createActionTracker({ scope: SCOPE_TYPE.Reception, subscope, item, interaction });

export const InitialReceptionAT = {
  receptionScreen: tracker(SUBSCOPE_TYPE.Form, ITEM_TYPE.Screen, INTERACTION_TYPE.Seen),
  successScreen: tracker(SUBSCOPE_TYPE.Success, ITEM_TYPE.Screen, INTERACTION_TYPE.Seen),
  startFillingOutForm: tracker(SUBSCOPE_TYPE.Form, ITEM_TYPE.Flow, INTERACTION_TYPE.Start),
  finishFillingOutForm: tracker(SUBSCOPE_TYPE.Form, ITEM_TYPE.Flow, INTERACTION_TYPE.Finished),
  dropOutFillingOutForm: tracker(SUBSCOPE_TYPE.Form, ITEM_TYPE.Flow, INTERACTION_TYPE.DropOut),
};
