import { showFailureToast } from 'app/components/alerts/showFailureToast';
import { useSignInReceiver } from 'app/components/auth/useSignInReceiver';
import { getErrorMessage } from 'app/components/forms/getErrorMessage';
import { validateEmail, validatePassword } from 'app/components/forms/validators';
import { useBusyFlag } from 'app/hooks/useBusyFlag';
import { useSingleFlight } from 'app/hooks/useSingleFlight';
import type { LOGIN_SCREEN } from 'app/navigation/routes/auth';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { AuthAT } from 'app/screens/auth/AuthAT';
import { useAuthFormExits } from 'app/screens/auth/useAuthFormExits';
import type { LoginErrors } from 'app/screens/welcome/login/LoginErrors';
import { SignInEnded } from 'app/services/session/SignIns';
import { activateSubscribeReferralCode } from 'app/store/account/thunks/activateSubscribeReferralCode';
import { logIn } from 'app/store/account/thunks/signInThunks';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { toasts } from 'mobile-ui/corvel/toast/toasts';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { answerLoginFailure, type LoginRefusal } from './answerLoginFailure';

export function useLogin() {
  const dispatch = useAppDispatch();
  const params = useRouteParams<typeof LOGIN_SCREEN>();
  const exits = useAuthFormExits(params);
  const receive = useSignInReceiver();
  // True only for this form's own sign-in: an earlier one that it has overtaken may still be running.
  const [isLoading, whileSigningIn] = useBusyFlag();
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  /** Absent until the first try. */
  const [errors, setErrors] = useState<LoginErrors>();
  const [refusal, setRefusal] = useState<LoginRefusal>();

  // The toast goes when the person tries again or leaves the screen.
  useEffect(() => {
    if (!refusal?.toast) return;
    const toastId = showFailureToast(refusal.toast);
    return () => toasts.dismiss(toastId);
  }, [refusal]);

  function onSignedIn() {
    void dispatch(activateSubscribeReferralCode());
    AuthAT.signedIn({ email });
    receive(() => {
      if (params.postAuthScreen) exits.goOnSignedIn(params.postAuthScreen, params.params);
      else exits.goBackSignedIn();
    });
  }

  const submit = useSingleFlight(async () => {
    const expectsGeneral = !errors || Boolean(refusal?.isGeneral);
    const found = { email: validateEmail(email), password: validatePassword(password) };
    setErrors(found);
    setRefusal(undefined);
    if (found.email || found.password) return;

    Keyboard.dismiss();
    const onFailure = (failure: unknown) => {
      // `SignInEnded` is no failure: a newer sign-in has overtaken this one.
      if (!(failure instanceof SignInEnded)) receive(() => setRefusal(answerLoginFailure(failure, expectsGeneral)));
    };
    await whileSigningIn(() => dispatch(logIn(email, password, onSignedIn, onFailure, true)));
  });

  const errorOf = (field: string) => refusal?.isSensitive || getErrorMessage('login', errors, field);

  return {
    email: { value: email, onChangeText: setEmail, error: errorOf('email') },
    password: { value: password, onChangeText: setPassword, error: errorOf('password') },
    generalError: refusal?.notice,
    isLoading,
    submit,
    close: () => exits.close({ opensGate: !params.fromAuth && !params.fromGateOrInvite }),
  };
}
