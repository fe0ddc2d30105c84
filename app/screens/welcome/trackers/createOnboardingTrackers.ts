import { createActionTracker, eventsOf } from 'app/analytics/createActionTracker';
import { EventsManagers } from 'app/analytics/tables/EventsManagers';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

export type OnboardingTrackers = ReturnType<typeof createOnboardingTrackers>;

/** The events of the onboarding steps, under the scope of the flow that runs them. */
export function createOnboardingTrackers(scope: string) {
  const step = eventsOf(scope, SUBSCOPE_TYPE.Onboarding);
  const home = eventsOf(scope, SUBSCOPE_TYPE.Home);
  const phone = eventsOf(scope, SUBSCOPE_TYPE.Phone);

  return {
    fiscal: step(ITEM_TYPE.Fiscal, INTERACTION_TYPE.Success),
    signup: step(ITEM_TYPE.SignUp, INTERACTION_TYPE.Success),
    completeB2bActivation: createActionTracker(
      { scope: SCOPE_TYPE.B2b, subscope: SUBSCOPE_TYPE.Activation, interaction: INTERACTION_TYPE.Success },
      { handler: EventsManagers.ALL },
    ),
    b2bActivation: step(ITEM_TYPE.B2bActivation, INTERACTION_TYPE.Success),
    personalData: step(ITEM_TYPE.Profile, INTERACTION_TYPE.Success),
    reasonsProfessional: step(ITEM_TYPE.Reason, INTERACTION_TYPE.Success),
    skipReasonsProfessional: step(ITEM_TYPE.Reason, INTERACTION_TYPE.Skip),
    activationCode: step(ITEM_TYPE.B2bActivation, INTERACTION_TYPE.ActivationCode),
    validationCode: step(ITEM_TYPE.B2bActivation, INTERACTION_TYPE.ValidationCode),
    phoneLinked: step(ITEM_TYPE.Phone, INTERACTION_TYPE.Success),
    finished: step(ITEM_TYPE.User, INTERACTION_TYPE.Success),
    clickScheduleSession: step(ITEM_TYPE.Schedule, INTERACTION_TYPE.Click),
    navigateToApp: step(ITEM_TYPE.Dashboard, INTERACTION_TYPE.Navigates),
    // The collected data has always had these two swapped: "send" marks a resend, "resend" the first request.
    clickSendCodeButton: home(ITEM_TYPE.SendCode, INTERACTION_TYPE.ClickButton),
    clickResendCodeButton: home(ITEM_TYPE.ResendCode, INTERACTION_TYPE.ClickButton),
    clickValidateCodeButton: home(ITEM_TYPE.ValidateCode, INTERACTION_TYPE.ClickButton),
    allowToSkipPhoneFlow: phone(ITEM_TYPE.SkipButton, INTERACTION_TYPE.View),
    skipFlow: home(ITEM_TYPE.SkipButton, INTERACTION_TYPE.Skip),
    updateProfile: step(ITEM_TYPE.UpdateProfile, INTERACTION_TYPE.Success),
  };
}
