import { createActionTracker, eventsOf } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

/** For the buttons that are offered to somebody whose fiscal id already belongs to an account. */
const fiscalButton = (interaction: string) =>
  createActionTracker({
    scope: SCOPE_TYPE.Onboarding,
    subscope: SUBSCOPE_TYPE.Fiscal,
    item: ITEM_TYPE.Button,
    interaction,
  });

const recovery = eventsOf(SCOPE_TYPE.AccountRecovery, SUBSCOPE_TYPE.Onboarding);

export const AccountRecoveryAT = {
  clickOpenSupport: fiscalButton(INTERACTION_TYPE.ClickSupport),
  clickNavigateToLogin: fiscalButton(INTERACTION_TYPE.ClickLogin),
  clickSkipFiscalStep: fiscalButton(INTERACTION_TYPE.Skip),
  openScreen: recovery(ITEM_TYPE.Screen, INTERACTION_TYPE.Open),
  accountDataValidated: recovery(ITEM_TYPE.Validation, INTERACTION_TYPE.Success),
  validPhoneNumber: recovery(ITEM_TYPE.Phone, INTERACTION_TYPE.Success),
  accountRecovered: recovery(ITEM_TYPE.Recovered, INTERACTION_TYPE.Success),
  createNewPassword: recovery(ITEM_TYPE.Password, INTERACTION_TYPE.Success),
  clickCompleted: recovery(ITEM_TYPE.Completed, INTERACTION_TYPE.Click),
};
