import { failureText } from 'app/components/requests/failureText';
import { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { I18n } from 'app/config/translations/I18n';
import { useBusyFlag } from 'app/hooks/useBusyFlag';
import { useSingleFlight } from 'app/hooks/useSingleFlight';
import { SubscriptionApi } from 'app/services/account/SubscriptionApi';
import type { PostOnboardingData } from 'app/services/post-onboarding/PostOnboardingResource';
import { reloadPlans } from 'app/store/account/thunks/reloadPlans';
import { DashboardThunks } from 'app/store/dashboard/DashboardThunks';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { PostOnboardingThunks } from 'app/store/post-onboarding/PostOnboardingThunks';
import { settleRequest } from 'app/store/settleRequest';
import { useState } from 'react';
import { showFailure } from './showFailure';
import { useActivationCodeInput, useBenefitActivationInput } from './useActivationInputs';

const unknownError = () => I18n.t('POST_ONBOARDING.FAILURE.UNKNOWN_ERROR');

/** The server has looked at the value and said no, so another value may help. */
const isRefusal = (error: unknown) =>
  error instanceof HttpRequestError && error.statusCode >= 400 && error.statusCode < 500;

/**
 * The three calls that tie a person to a company plan: its code, the proof, the terms. Each calls back on success
 * alone, and a press is ignored until both the call and what follows it have ended.
 */
export function useBenefitActivation(data: PostOnboardingData | undefined) {
  const dispatch = useAppDispatch();
  const codeInput = useActivationCodeInput();
  const benefitInput = useBenefitActivationInput(data?.validationField?.type);
  const [isSending, whileSending] = useBusyFlag();
  const [isStuck, setIsStuck] = useState(false);
  const [acceptedCode, setAcceptedCode] = useState<string>();

  const exclusively = useSingleFlight((work: () => Promise<void>) => whileSending(work));

  async function changePlan(request: Promise<unknown>, onFailure: (error: unknown) => void): Promise<boolean> {
    if ((await settleRequest(request, { scope: 'postOnboarding.changePlan', onFailure })) !== 'done') return false;
    setIsStuck(false);
    dispatch(reloadPlans(true));
    // The home holds a card that invites to this very activation.
    dispatch(DashboardThunks.load(true));
    return true;
  }

  // Otherwise a prompt that still waits would open the finished step again, on a page without a way out.
  const renewStoredAnswer = () => void dispatch(PostOnboardingThunks.fetchFlowData());

  const onPlan = (send: (subscriptionId: string) => Promise<unknown>) =>
    data?.subscriptionId ? send(String(data.subscriptionId)) : Promise.reject(new Error('No subscription is named'));

  const refuse = (input: typeof codeInput) => (error: unknown) => {
    input.setError(failureText(error, unknownError()));
    if (!isRefusal(error)) setIsStuck(true);
  };

  async function subscribe(onSubscribed: (fresh: PostOnboardingData) => void) {
    if (!codeInput.validate()) return;
    const code = codeInput.value;
    // Sent again, a code that was accepted would be refused.
    if (code !== acceptedCode) {
      if (!(await changePlan(SubscriptionApi.addCorporateSubscription(code), refuse(codeInput)))) return;
      setAcceptedCode(code);
    }
    const fresh = await dispatch(PostOnboardingThunks.fetchFlowData());
    if (fresh) onSubscribed(fresh);
    else showFailure(I18n.t('POST_ONBOARDING.FAILURE.FETCH_FAILURE'));
  }

  async function activate(onActivated: () => unknown) {
    if (!benefitInput.validate()) return;
    const request = onPlan((id) => SubscriptionApi.activeCorporateSubscriptions(id, benefitInput.value));
    if (!(await changePlan(request, refuse(benefitInput)))) return;
    renewStoredAnswer();
    await onActivated();
  }

  async function accept(onAccepted: () => void) {
    const isAlreadyActive = Boolean(data?.activeB2bSubscriptionWithPendentTermAccept);
    const request = onPlan((id) => SubscriptionApi.acceptTerms(id, isAlreadyActive));
    const isAccepted = await changePlan(request, (error) => {
      showFailure(failureText(error, data?.subscriptionId ? I18n.t('POST_ONBOARDING.FAILURE.BODY') : unknownError()));
      setIsStuck(true);
    });
    if (!isAccepted) return;
    renewStoredAnswer();
    onAccepted();
  }

  return {
    codeInput,
    benefitInput,
    isSending,
    isStuck,
    subscribeCorporateSubscription: (next: (fresh: PostOnboardingData) => void) => exclusively(() => subscribe(next)),
    activateSubscription: (next: () => unknown) => exclusively(() => activate(next)),
    acceptTerms: (next: () => void) => exclusively(() => accept(next)),
  };
}
