import { I18n } from 'app/config/translations/I18n';
import { useSingleFlight } from 'app/hooks/useSingleFlight';
import { B2bActivationSteps, type WelcomeStep } from 'app/screens/welcome/onboarding/flows/WelcomeSteps';
import type { StepArguments } from 'app/screens/welcome/onboarding/StepArguments';
import { useWelcomeContext } from 'app/screens/welcome/onboarding/useWelcomeContext';
import { useOnboardingActionTracker } from 'app/screens/welcome/trackers/useOnboardingActionTracker';
import type { Subscription } from 'app/services/account/Subscription';
import { useToast } from 'mobile-ui/corvel/useToast';
import { useEffect, useEffectEvent } from 'react';
import { Keyboard } from 'react-native';
import type { B2bField } from './B2bCodes';
import { isSubscriptionTerms } from './isSubscriptionTerms';
import { RADIAL_CODE_OPTIONS } from './RADIAL_CODE_OPTIONS';
import { useB2bEntries } from './useB2bEntries';
import { useB2bRequests } from './useB2bRequests';
import { useCurrentSubscription } from './useCurrentSubscription';

const { ActivationCode, ValidationCode } = B2bActivationSteps;

/** The flow that attaches an employer's benefit: its code, then whatever the plan asks for besides. */
export function useB2bActivationStep(step: StepArguments) {
  const { currentStep, isLoading, setTerms } = useWelcomeContext();
  const subscription = useCurrentSubscription();
  const entries = useB2bEntries();
  const requests = useB2bRequests(step, entries.showError);
  const tracker = useOnboardingActionTracker(step.flowContext);
  const toast = useToast();

  const offerTerms = useEffectEvent(({ plan }: Subscription, shownStep?: WelcomeStep) =>
    setTerms({
      title: plan.name || I18n.t('WELCOME.TERMS_TITLE'),
      text: plan.acceptanceTermsText ?? '',
      hideConfirmButton: shownStep === ValidationCode,
    }),
  );
  useEffect(() => {
    if (subscription && isSubscriptionTerms(subscription)) offerTerms(subscription, currentStep);
  }, [subscription, currentStep]);

  const saysYes = currentStep === ActivationCode && entries.answers.activationCode === RADIAL_CODE_OPTIONS.Yes;
  useEffect(() => {
    if (saysYes) tracker.activationCode();
  }, [saysYes, tracker]);

  useEffect(() => {
    if (currentStep === ValidationCode) tracker.validationCode();
  }, [currentStep, tracker]);

  const submit = useSingleFlight((field: B2bField) => {
    entries.clearErrors();
    Keyboard.dismiss();
    return field === ActivationCode ? requests.subscribe(entries[field]) : requests.validate(entries[field]);
  });
  const onPressAcceptTerms = useSingleFlight(requests.acceptTerms);

  /** Leaves the flow without a benefit, or with one that is still to validate. */
  function decline(field: B2bField) {
    const error = entries.lastErrors[field];
    toast.dismissAll();
    tracker.b2bActivation({ answer: entries.answers[field], step: field, ...(error && { error }) });
    step.goToNextFlow();
  }

  const hasTerms = isSubscriptionTerms(subscription);
  return { ...step, ...entries, subscription, hasTerms, isLoading, submit, decline, onPressAcceptTerms };
}
