import { eventsOf } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const sheet = eventsOf(SCOPE_TYPE.BottomSheet, SUBSCOPE_TYPE.Email);

export const EmailValidationAT = {
  modalCtaScreeningView: sheet(ITEM_TYPE.Alert, INTERACTION_TYPE.View),
  modalCtaClose: sheet(ITEM_TYPE.Alert, INTERACTION_TYPE.Close),
  modalCtaResendBtnClick: sheet(ITEM_TYPE.Button, INTERACTION_TYPE.Click),
};
