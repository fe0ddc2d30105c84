import { createActionTracker } from 'app/analytics/createActionTracker';
import { EventsManagers } from 'app/analytics/tables/EventsManagers';
import { INTERACTION_TYPE as HOW } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE as WHERE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const scope = SCOPE_TYPE.PostOnboarding;
const { Screen, Flow, Step, Form } = ITEM_TYPE;

const tracker = (subscope: string, item: string, interaction: string) =>
  createActionTracker({ scope, subscope, item, interaction });

export const PostOnboardingAT = {
  formScreen: tracker(WHERE.Form, Screen, HOW.Seen),
  socialProofScreen: tracker(WHERE.Proof, Screen, HOW.Seen),
  startFillingOutForm: tracker(WHERE.Form, Flow, HOW.Start),
  finishFillingOutForm: tracker(WHERE.Form, Flow, HOW.Finished),
  dropOutFillingOutForm: tracker(WHERE.Form, Flow, HOW.DropOut),
  completeFlow: tracker(WHERE.Complete, Flow, HOW.End),
  stepView: tracker(WHERE.Step, Step, HOW.View),
  selectOptionBtnClick: tracker(WHERE.ActivationQuestion, Step, HOW.ClickButton),
  activateCodeLaterBtnClick: tracker(WHERE.ActivationCode, Step, HOW.ActivateLater),
  activationCodeBtnClick: tracker(WHERE.ActivationCode, Step, HOW.Activate),
  activateBenefitLaterBtnClick: tracker(WHERE.BenefitActivation, Step, HOW.ActivateLater),
  activationBenefitBtnClick: tracker(WHERE.BenefitActivation, Step, HOW.Activate),
  supportButtonClick: tracker(WHERE.BenefitActivation, Step, HOW.ClickSupport),
  acceptTermsBtnClick: tracker(WHERE.AcceptanceTerms, Step, HOW.Accept),
  completeBenefitActivationFlow: createActionTracker(
    { scope, subscope: WHERE.Benefit, item: Flow, interaction: HOW.Success },
    { handler: EventsManagers.ALL },
  ),
  skipTriageBtnClick: tracker(WHERE.Triage, Step, HOW.ClickNotNow),
  answerTriageBtnClick: tracker(WHERE.Triage, Form, HOW.ClickButton),
};
