import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const cta = { scope: SCOPE_TYPE.Reception, subscope: SUBSCOPE_TYPE.CTA };

export const ReceptionAT = {
  receptionCTACardView: createActionTracker({ ...cta, item: ITEM_TYPE.Card, interaction: INTERACTION_TYPE.View }),
  receptionCTAAnswerBtnClick: createActionTracker({
    ...cta,
    item: ITEM_TYPE.Button,
    interaction: INTERACTION_TYPE.Click,
  }),
};
