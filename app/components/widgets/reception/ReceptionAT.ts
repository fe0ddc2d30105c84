import { eventsOf } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const cta = eventsOf(SCOPE_TYPE.Reception, SUBSCOPE_TYPE.CTA);

export const ReceptionAT = {
  receptionCTACardView: cta(ITEM_TYPE.Card, INTERACTION_TYPE.View),
  receptionCTAAnswerBtnClick: cta(ITEM_TYPE.Button, INTERACTION_TYPE.Click),
};
