import { useNavigation } from '@react-navigation/native';
import { useCompleteProfile } from 'app/components/auth/useCompleteProfile';
import { ContentWrapper } from 'app/components/content-wrapper/ContentWrapper';
import { useRequest } from 'app/components/requests/useRequest';
import { useTranslation } from 'app/config/translations/useTranslation';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { useWhenInFront } from 'app/navigation/whenInFront';
import { CompleteProfileAT } from 'app/notifications/prompts/complete-profile/CompleteProfileAT';
import type { WelcomeStep } from 'app/screens/welcome/onboarding/flows/WelcomeSteps';
import type { WelcomeFlowState } from 'app/screens/welcome/onboarding/machine/WelcomeFlowState';
import { WelcomeOnboardingScreen } from 'app/screens/welcome/onboarding/WelcomeOnboardingScreen';
import { fetchProfile } from 'app/store/account/thunks/profileThunks';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { useToast } from 'mobile-ui/corvel/useToast';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { useEffect, useEffectEvent, useState } from 'react';
import { useContextFilterForCompleteProfile } from './useContextFilterForCompleteProfile';

/** Runs those steps of the sign-up whose data the profile still lacks. */
export function CompleteProfileModalScreen() {
  // A link can open this screen before the profile has come, and without it nobody knows what is missing.
  const isWaitingForProfile = useAppSelector(({ account: { session } }) => Boolean(session.data && !session.profile));
  const dispatch = useAppDispatch();
  // The start of the session loads the profile too, but shows no failure.
  const { error, reload } = useRequest(() => dispatch(fetchProfile()), [], {
    scope: 'CompleteProfileModalScreen',
    enabled: isWaitingForProfile,
  });
  if (!isWaitingForProfile) return <MissingSteps />;
  return (
    <ContentWrapper
      renderTopComponent={<NavBar themeColor="light" />}
      isLoading={!error}
      error={error}
      retry={reload}
    />
  );
}

function MissingSteps() {
  const t = useTranslation('MY_PROFILE.COMPLETE_PROFILE.ALERTS');
  const navigation = useNavigation();
  const toast = useToast();
  const whenInFront = useWhenInFront();
  const { from } = useRouteParams({ from: 'deeplink' });
  const { hasAccount, isMissingRequiredData } = useCompleteProfile();
  const [wasMissingData] = useState(isMissingRequiredData);
  const filter = useContextFilterForCompleteProfile();
  const hasWork = hasAccount && wasMissingData;

  useEffect(() => {
    CompleteProfileAT.completeFormView({ from });
  }, [from]);

  // The profile, or a step's answer, may come while another screen is in front.
  const leave = (status: 'success' | 'warning', text: Parameters<typeof t>[0]) =>
    whenInFront(() => {
      toast.present({ status, title: t(text) });
      navigation.goBack();
    });

  const turnAway = useEffectEvent(() =>
    hasAccount ? leave('success', 'ALREADY_FINISHED') : leave('warning', 'NOT_LOGGED_IN'),
  );
  useEffect(() => {
    if (!hasWork) turnAway();
  }, [hasWork]);

  function onComplete({ totalSkipped }: WelcomeFlowState) {
    CompleteProfileAT.completeFormFill({ from });
    if (totalSkipped > 0) leave('warning', 'PARTIAL_FINISHED');
    else leave('success', 'FINISHED');
  }

  function onClose(step: WelcomeStep) {
    toast.present({ status: 'warning', title: t('PARTIAL_FINISHED') });
    CompleteProfileAT.completeFormClose({ step });
  }

  if (!hasWork) return null;
  return (
    <WelcomeOnboardingScreen
      flowContext="profile"
      flowContextFilter={filter}
      onComplete={onComplete}
      onClose={onClose}
    />
  );
}
