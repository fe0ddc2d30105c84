import { useNavigation } from '@react-navigation/native';
import { useCompleteProfile } from 'app/components/auth/useCompleteProfile';
import { useTranslation } from 'app/config/translations/useTranslation';
import { ScreenPlaceholder } from 'app/navigation/ScreenPlaceholder';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { CompleteProfileAT } from 'app/notifications/prompts/complete-profile/CompleteProfileAT';
import type { WelcomeStep } from 'app/screens/welcome/onboarding/flows/WelcomeSteps';
import type { WelcomeFlowState } from 'app/screens/welcome/onboarding/machine/WelcomeFlowState';
import { WelcomeOnboardingScreen } from 'app/screens/welcome/onboarding/WelcomeOnboardingScreen';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { useToast } from 'mobile-ui/corvel/useToast';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { useEffect, useEffectEvent, useState } from 'react';
import { useContextFilterForCompleteProfile } from './useContextFilterForCompleteProfile';

/** Runs the steps of the sign-up for what the profile still lacks. */
export function CompleteProfileModalScreen() {
  // A link can open this screen before the profile has come, and without it nobody knows what is missing.
  const isWaitingForProfile = useAppSelector(({ account: { session } }) => Boolean(session.data && !session.profile));
  if (!isWaitingForProfile) return <MissingSteps />;
  return (
    <>
      <NavBar themeColor="light" />
      <ScreenPlaceholder />
    </>
  );
}

function MissingSteps() {
  const t = useTranslation('MY_PROFILE.COMPLETE_PROFILE.ALERTS');
  const navigation = useNavigation();
  const toast = useToast();
  const { from } = useRouteParams({ from: 'deeplink' });
  const { hasAccount, isMissingRequiredData } = useCompleteProfile();
  const [wasMissingData] = useState(isMissingRequiredData);
  const filter = useContextFilterForCompleteProfile();
  const hasWork = hasAccount && wasMissingData;

  useEffect(() => {
    CompleteProfileAT.completeFormView({ from });
  }, [from]);

  const turnAway = useEffectEvent(() => {
    if (hasAccount) toast.present({ status: 'success', title: t('ALREADY_FINISHED') });
    else toast.present({ status: 'warning', title: t('NOT_LOGGED_IN') });
    navigation.goBack();
  });
  useEffect(() => {
    if (!hasWork) turnAway();
  }, [hasWork]);

  function onComplete({ totalSkipped }: WelcomeFlowState) {
    if (totalSkipped > 0) toast.present({ status: 'warning', title: t('PARTIAL_FINISHED') });
    else toast.present({ status: 'success', title: t('FINISHED') });
    CompleteProfileAT.completeFormFill({ from });
    navigation.goBack();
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
