import { NavigationService } from 'app/navigation/NavigationService';
import { AUTHENTICATION_NAVIGATOR, LOGIN_SCREEN, SIGNUP_SCREEN } from 'app/navigation/routes/auth';
import { useWhenInFront } from 'app/navigation/whenInFront';
import { logOut } from 'app/store/account/thunks/logOut';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { type ILoginNeededFrameProps, LoginNeededFrame } from './LoginNeededFrame';

interface ILoginGateProps extends Pick<ILoginNeededFrameProps, 'message' | 'onGoBack' | 'goBackLabel'> {
  children: ReactNode;
}

const AND_RETURN = { shouldGoBack: true };

/** Shows its children to a signed-in user. A visitor is taken to the sign-in once, and finds a prompt on returning. */
export function LoginGateHOC({ children, ...prompt }: ILoginGateProps) {
  const dispatch = useAppDispatch();
  const { data: user, isLoading } = useAppSelector((state) => state.account.session);
  const [isChecking, setIsChecking] = useState(true);
  const whenInFront = useWhenInFront();

  const check = useEffectEvent(() => {
    function askToSignIn() {
      setIsChecking(false);
      whenInFront(() => NavigationService.navigate(AUTHENTICATION_NAVIGATOR));
    }
    if (!user) askToSignIn();
    else if (user.userId) setIsChecking(false);
    // The stored user has no id, so the session is broken. Sign out completely before the person signs in again.
    else void dispatch(logOut(askToSignIn, askToSignIn));
  });
  useEffect(() => {
    const timer = setTimeout(() => check(), 0);
    return () => clearTimeout(timer);
  }, []);

  if (user?.userId) return children;
  return (
    <LoginNeededFrame
      {...prompt}
      isLoading={isChecking || isLoading}
      goToLoginScreen={() => NavigationService.navigateNested(AUTHENTICATION_NAVIGATOR, LOGIN_SCREEN, AND_RETURN)}
      goToSignUpScreen={() => NavigationService.navigateNested(AUTHENTICATION_NAVIGATOR, SIGNUP_SCREEN, AND_RETURN)}
    />
  );
}
