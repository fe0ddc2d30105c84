import { showFailureToast } from 'app/components/alerts/showFailureToast';
import { LoggerService } from 'app/config/logging/LoggerService';
import { I18n } from 'app/config/translations/I18n';
import { B2bActivationSteps } from 'app/screens/welcome/onboarding/flows/WelcomeSteps';
import { WelcomeFlowsActions } from 'app/screens/welcome/onboarding/machine/WelcomeFlowsActions';
import type { StepArguments } from 'app/screens/welcome/onboarding/StepArguments';
import { useWelcomeContext } from 'app/screens/welcome/onboarding/useWelcomeContext';
import { useOnboardingActionTracker } from 'app/screens/welcome/trackers/useOnboardingActionTracker';
import { isPlanAlreadyAdded } from 'app/services/account/isPlanAlreadyAdded';
import type { Subscription } from 'app/services/account/Subscription';
import { SubscriptionApi } from 'app/services/account/SubscriptionApi';
import { serverTextOf } from 'app/services/serverTextOf';
import { loadPlans } from 'app/store/account/thunks/loadPlans';
import { reloadPlans } from 'app/store/account/thunks/reloadPlans';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { WelcomeActionCreator } from 'app/store/welcome/WelcomeActionCreator';
import { useToast } from 'mobile-ui/corvel/useToast';
import type { B2bField } from './B2bCodes';
import { isSubscriptionTerms } from './isSubscriptionTerms';
import { isTermsStep } from './isTermsStep';
import { isValidationCodeStep } from './isValidationCodeStep';
import { toCodeError } from './toCodeError';
import { useCurrentSubscription } from './useCurrentSubscription';

const { ActivationCode, ValidationCode } = B2bActivationSteps;
const ALL_PLANS = { showActive: false, listAll: true };

/** The three requests that activate a benefit, and where each answer leads. A refused value goes to `onRefused`. */
export function useB2bRequests(step: StepArguments, onRefused: (field: B2bField, code: string) => void) {
  const dispatch = useAppDispatch();
  const flow = useWelcomeContext();
  const subscription = useCurrentSubscription();
  const tracker = useOnboardingActionTracker(step.flowContext);
  const toast = useToast();

  const remember = (changed: Subscription) =>
    dispatch(WelcomeActionCreator.setWelcomeHistory({ subscription: changed }));
  const loadSubscriptions = () => dispatch(reloadPlans(true));

  function begin() {
    toast.dismissAll();
    flow.dispatch({ type: WelcomeFlowsActions.REQUEST });
  }

  function complete() {
    tracker.completeB2bActivation();
    step.goToNextFlow();
  }

  function reportFailure(error: unknown, serverText?: string) {
    LoggerService.error(error, { scope: 'useB2bRequests' });
    showFailureToast(serverText);
  }

  function onSubmitError(field: B2bField, error: unknown) {
    flow.dispatch({ type: WelcomeFlowsActions.FAILURE });
    const code = toCodeError(error, field);
    if (code) onRefused(field, code);
    else reportFailure(error);
  }

  function onSubscribed(added: Subscription) {
    void loadSubscriptions();
    remember(added);
    if (!isValidationCodeStep(added) && !isSubscriptionTerms(added)) return complete();

    flow.dispatch({ type: WelcomeFlowsActions.SUCCESS });
    if (!isValidationCodeStep(added)) return step.openBottomSheet();
    flow.setCompletedStep(ActivationCode, ValidationCode);
    step.goToScreen(ValidationCode);
  }

  /** A code sent again, after closed terms or a lost answer, is refused as already added: then its plan goes on. */
  async function onSubscribeError(error: unknown) {
    if (!isPlanAlreadyAdded(error)) return onSubmitError(ActivationCode, error);
    const plans = subscription ? [subscription] : (await dispatch(loadPlans(ALL_PLANS, { isSilent: true })))?.corporate;
    const added = plans?.find(({ status }) => status === 'incomplete' || status === 'active');
    if (added) onSubscribed(added);
    else onSubmitError(ActivationCode, error);
  }

  async function tryToAcceptTerms({ id }: Subscription): Promise<boolean> {
    try {
      await SubscriptionApi.acceptTerms(id);
    } catch (error) {
      flow.dispatch({ type: WelcomeFlowsActions.FAILURE });
      reportFailure(error, serverTextOf(error));
      return false;
    }
    step.closeBottomSheet();
    return true;
  }

  function completeLastStep() {
    // Only now: lists that were asked for before the terms were accepted would still show the benefit as inactive.
    void loadSubscriptions();
    tracker.b2bActivation();
    complete();
  }

  return {
    subscribe(code: string): Promise<void> {
      begin();
      return SubscriptionApi.subscribeCorporateSubscriptions(code).then(onSubscribed).catch(onSubscribeError);
    },

    async validate(value: string): Promise<void> {
      begin();
      if (!subscription) {
        flow.dispatch({ type: WelcomeFlowsActions.FAILURE });
        toast.present({ status: 'info', title: I18n.t('UTILS.ERROR_UNKNOWN'), dismissible: true });
        return step.goToScreen(ActivationCode);
      }
      try {
        remember(await SubscriptionApi.activeCorporateSubscriptions(subscription.id, value));
      } catch (error) {
        return onSubmitError(ValidationCode, error);
      }
      // The value was good, so the sign-up goes on even if the terms fail: they can be accepted in the app.
      if (isTermsStep(subscription)) await tryToAcceptTerms(subscription);
      completeLastStep();
    },

    async acceptTerms(): Promise<void> {
      if (!subscription) return;
      begin();
      if (await tryToAcceptTerms(subscription)) completeLastStep();
    },
  };
}
