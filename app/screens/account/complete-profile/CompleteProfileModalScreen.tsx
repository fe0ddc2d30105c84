import { useNavigation } from '@react-navigation/native';
import { useCompleteProfile } from 'app/components/auth/useCompleteProfile';
import { useTranslation } from 'app/config/translations/useTranslation';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { CompleteProfileAT } from 'app/notifications/prompts/complete-profile/CompleteProfileAT';
import type { WelcomeStep } from 'app/screens/welcome/onboarding/flows/WelcomeSteps';
import type { WelcomeFlowState } from 'app/screens/welcome/onboarding/machine/WelcomeFlowState';
import { WelcomeOnboardingScreen } from 'app/screens/welcome/onboarding/WelcomeOnboardingScreen';
import { useToast } from 'mobile-ui/corvel/useToast';
import { useEffect, useEffectEvent, useState } from 'react';
import { useContextFilterForCompleteProfile } from './useContextFilterForCompleteProfile';

/** Runs the steps of the sign-up for what the profile still lacks. */
export function CompleteProfileModalScreen() {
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
