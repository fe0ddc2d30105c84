import { eventsOf } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const home = eventsOf(SCOPE_TYPE.Welcome, SUBSCOPE_TYPE.Home);

export const OnboardingHomeAT = {
  loaded: home(ITEM_TYPE.Screen, INTERACTION_TYPE.Seen),
  clickLoginButton: home(ITEM_TYPE.Login, INTERACTION_TYPE.ClickButton),
  clickSignUpButton: home(ITEM_TYPE.Register, INTERACTION_TYPE.ClickButton),
  clickBenefitButton: home(ITEM_TYPE.B2bActivation, INTERACTION_TYPE.ClickButton),
  seenPresentation: home(ITEM_TYPE.Onboarding, INTERACTION_TYPE.Seen),
  finishedPresentation: home(ITEM_TYPE.Onboarding, INTERACTION_TYPE.Finished),
  skipPresentation: home(ITEM_TYPE.Onboarding, INTERACTION_TYPE.Skip),
};
