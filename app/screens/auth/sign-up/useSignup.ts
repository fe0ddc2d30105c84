import { useExperimentTracker } from 'app/analytics/experiments/useExperimentTracker';
import { showFailureToast } from 'app/components/alerts/showFailureToast';
import { useAuthentication } from 'app/components/auth/useAuthentication';
import { useSignInReceiver } from 'app/components/auth/useSignInReceiver';
import type { FormErrors } from 'app/components/forms/FormErrors';
import { getErrorMessage } from 'app/components/forms/getErrorMessage';
import { getIsErrorMessage } from 'app/components/forms/getIsErrorMessage';
import { validateEmail, validateName, validatePassword } from 'app/components/forms/validators';
import { useSingleFlight } from 'app/hooks/useSingleFlight';
import type { SIGNUP_SCREEN } from 'app/navigation/routes/auth';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { os } from 'app/platform/os';
import { AuthAT } from 'app/screens/auth/AuthAT';
import { useAuthFormExits } from 'app/screens/auth/useAuthFormExits';
import { findInvitation } from 'app/screens/welcome/onboarding/sign-up/findInvitation';
import { findRefusedField } from 'app/screens/welcome/onboarding/sign-up/findRefusedField';
import { raiseBanner } from 'app/screens/welcome/onboarding/sign-up/raiseBanner';
import { LocaleService } from 'app/services/locale/LocaleService';
import { errorCodeOf } from 'app/services/session/errorCodeOf';
import { LoginActionCreators, ProfileActionCreators } from 'app/store/account/accountActionCreators';
import { accountSignUpSelector } from 'app/store/account/accountSelectors';
import { activateSubscribeReferralCode } from 'app/store/account/thunks/activateSubscribeReferralCode';
import { clearError } from 'app/store/feedback/feedbackActionCreators';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import type { RootState } from 'app/store/RootState';
import { useState } from 'react';
import { Keyboard } from 'react-native';

type Entry = 'name' | 'email' | 'password';

/** The name that a visitor has given in the conversation with the triage bot, or the empty text. */
function nameToldToBotSelector({ contextFlow }: RootState): string {
  const names = (contextFlow.data ?? []).map(({ contextVariables }) => contextVariables?.displayName);
  return names.find((name): name is string => typeof name === 'string' && name !== '') ?? '';
}

export function useSignup() {
  const dispatch = useAppDispatch();
  const params = useRouteParams<typeof SIGNUP_SCREEN>();
  const exits = useAuthFormExits(params);
  const receive = useSignInReceiver();
  const experiment = useExperimentTracker('welcome_vs_register');
  const { signUp } = useAuthentication();
  const pending = useAppSelector(accountSignUpSelector);
  const knownName = useAppSelector(nameToldToBotSelector);
  const [entries, setEntries] = useState({ name: knownName, email: '', password: '' });
  const [typedCode, setTypedCode] = useState<string>();
  const [acceptsTerms, setAcceptsTerms] = useState(false);
  const [errors, setErrors] = useState<FormErrors>({});
  const [isBusy, setIsBusy] = useState(false);

  const referral = pending.activateReferralCode;
  const inviteCode = typedCode ?? referral?.signUpCode ?? '';
  const signUpCode = inviteCode.trim() || undefined;
  const { contactId } = findInvitation(params, pending.activateContactId?.contactId);

  function onSignedUp() {
    const isTyped = signUpCode !== referral?.signUpCode;
    if (signUpCode && isTyped) void dispatch(activateSubscribeReferralCode({ signUpCode }, showFailureToast));
    else if (signUpCode) void dispatch(activateSubscribeReferralCode(referral));
    if (contactId) dispatch(ProfileActionCreators.activateContact(contactId));
    AuthAT.signedUp({ email: entries.email });
    experiment.complete({ scope: 'signup' });
    receive(exits.goBackSignedIn);
  }

  function onFailure(error: unknown) {
    setIsBusy(false);
    const refused = findRefusedField(error);
    const general = errorCodeOf(error);
    if (refused && refused.field in entries) setErrors({ [refused.field]: refused.code });
    else if (getIsErrorMessage('login', general, 'general')) setErrors({ general });
    else return dispatch(raiseBanner(error));
    dispatch(LoginActionCreators.requestFailure());
  }

  const submit = useSingleFlight(async () => {
    // The keyboard's return key submits even while the button is disabled.
    if (!acceptsTerms || isBusy) return;
    const { email, password } = entries;
    const name = entries.name.trim();
    const found = { name: validateName(name), email: validateEmail(email), password: validatePassword(password) };
    setErrors(found);
    if (Object.values(found).some(Boolean)) return;

    Keyboard.dismiss();
    dispatch(clearError());
    setIsBusy(true);
    const details = {
      name,
      referralCode: contactId || signUpCode,
      timezone: LocaleService.getTimezone(),
      source: os.name,
    };
    await signUp(email, password, details, true).then(onSignedUp, onFailure);
  });

  const { fromAuth, fromGateOrInvite, preventShowGate, fromSubscription } = params;

  return {
    inputOf: (entry: Entry) => ({
      value: entries[entry],
      onChangeText: (text: string) => setEntries((others) => ({ ...others, [entry]: text })),
      error: getErrorMessage('signup', errors, entry),
    }),
    invite: { value: inviteCode, onChangeText: setTypedCode },
    terms: { value: acceptsTerms, onValueChange: setAcceptsTerms },
    generalError: getIsErrorMessage('login', errors.general, 'general')?.i18n,
    isBusy,
    submit,
    close: () => exits.close({ opensGate: !(fromAuth || fromGateOrInvite || preventShowGate || fromSubscription) }),
  };
}
