import { useNavigation } from '@react-navigation/native';
import { useIsAuthenticated } from 'app/components/auth/useIsAuthenticated';
import { LoggerService } from 'app/config/logging/LoggerService';
import { EventEmitterInstance } from 'app/navigation/events/EventEmitterInstance';
import { NavigationEvents } from 'app/navigation/events/NavigationEvents';
import { NavigationService } from 'app/navigation/NavigationService';
import {
  AUTHENTICATION_NAVIGATOR,
  type INVITE_STACK,
  type InviteParams,
  LOGIN_SCREEN,
  SIGNUP_SCREEN,
} from 'app/navigation/routes/auth';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { useWhenInFront } from 'app/navigation/whenInFront';
import { currentUserSelector } from 'app/store/account/accountSelectors';
import { ERROR_FEEDBACK_CATEGORIES } from 'app/store/feedback/ERROR_FEEDBACK_CATEGORIES';
import { displayError } from 'app/store/feedback/feedbackActionCreators';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import type { RootState } from 'app/store/RootState';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { type InviterSummary, invitationTypeOf, loadInviter } from './loadInviter';

const cancelAuth = () => EventEmitterInstance.emit(NavigationEvents.CancelAuth);
const announceSignIn = () => EventEmitterInstance.emit(NavigationEvents.PostAuth);

export function useInvite() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const navigation = useNavigation();
  const whenInFront = useWhenInFront();
  const isAuthenticated = useIsAuthenticated();
  const given = useRouteParams<typeof INVITE_STACK>();
  // Some callers nest the gate's parameters in `params`. With `postAuthScreen`, `params` belong to that route instead.
  const params: InviteParams = given.postAuthScreen ? given : (given.params ?? given);
  const { referralCode = '', validationCode } = params;
  const type = invitationTypeOf(params.type);
  const [inviter, setInviter] = useState<InviterSummary>();

  // Without the inviter there is nothing to show: the person has to open the link again.
  const giveUp = useEffectEvent(() =>
    whenInFront(() => {
      dispatch(displayError(ERROR_FEEDBACK_CATEGORIES.unknownError));
      NavigationService.popToTop();
    }),
  );
  useEffect(() => {
    if (!type) return;
    let isCurrent = true;
    setInviter(undefined);
    dispatch(loadInviter({ type, referralCode, validationCode })).then(
      (summary) => isCurrent && setInviter(summary),
      (error) => {
        LoggerService.error(error, { scope: 'useInvite', type });
        if (isCurrent) giveUp();
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [type, referralCode, validationCode, dispatch]);

  // A visitor who leaves does not want to sign in now. So the action that waits for it is cancelled: otherwise it would
  // run when they sign in hours later.
  useEffect(
    () => navigation.addListener('beforeRemove', () => currentUserSelector(store.getState()) || cancelAuth()),
    [navigation, store],
  );

  const openForm = (form: typeof LOGIN_SCREEN | typeof SIGNUP_SCREEN) =>
    NavigationService.navigateNested(AUTHENTICATION_NAVIGATOR, form, { ...params, fromGateOrInvite: true });

  return {
    isWaiting: type !== undefined && !inviter,
    inviter,
    isAuthenticated,
    openSignIn: () => openForm(LOGIN_SCREEN),
    openSignUp: () => openForm(SIGNUP_SCREEN),

    close() {
      // A second tap on a screen that is already leaving would close the one beneath it too.
      if (!navigation.isFocused()) return;
      cancelAuth();
      NavigationService.goBack();
    },

    /** For somebody who is already signed in, as when they open an invitation's link. */
    proceed() {
      if (!navigation.isFocused()) return;
      NavigationService.goBack();
      announceSignIn();
    },
  };
}
