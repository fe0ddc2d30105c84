import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const sheet = { scope: SCOPE_TYPE.BottomSheet, subscope: SUBSCOPE_TYPE.Email };

export const EmailValidationAT = {
  modalCtaScreeningView: createActionTracker({ ...sheet, item: ITEM_TYPE.Alert, interaction: INTERACTION_TYPE.View }),
  modalCtaClose: createActionTracker({ ...sheet, item: ITEM_TYPE.Alert, interaction: INTERACTION_TYPE.Close }),
  modalCtaResendBtnClick: createActionTracker({
    ...sheet,
    item: ITEM_TYPE.Button,
    interaction: INTERACTION_TYPE.Click,
  }),
};
