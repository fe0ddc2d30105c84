import { useNavigation, useRoute } from '@react-navigation/native';
import { NavigationService } from 'app/navigation/NavigationService';
import { WelcomeRoutes } from 'app/navigation/routes/welcome';
import { useWelcomeNavigation } from 'app/screens/welcome/gate/useWelcomeNavigation';
import { OnboardingHomeAT } from 'app/screens/welcome/trackers/OnboardingHomeAT';
import { usePresentation } from './usePresentation';

export function useWelcomeHome() {
  const navigation = useNavigation();
  const { params } = useRoute();
  const { loading } = useWelcomeNavigation();

  // What a link brought to the home, such as a company code, travels on.
  const open = (route: string) => () => {
    if (navigation.isFocused()) NavigationService.navigate(route, params);
  };
  const openOnboarding = open(WelcomeRoutes.Onboarding);
  const presentation = usePresentation(openOnboarding);

  /** A second press while the next screen is arriving does nothing. */
  const onPress = (track: () => void, proceed: () => void) => () => {
    if (!navigation.isFocused()) return;
    track();
    proceed();
  };

  return {
    isOpen: !loading,
    presentation,
    onCreateAccount: onPress(OnboardingHomeAT.clickSignUpButton, presentation.start),
    onActivateBenefit: onPress(OnboardingHomeAT.clickBenefitButton, presentation.start),
    onLogIn: onPress(OnboardingHomeAT.clickLoginButton, open(WelcomeRoutes.Login)),
    onFinished: onPress(OnboardingHomeAT.finishedPresentation, openOnboarding),
    onSkip: onPress(OnboardingHomeAT.skipPresentation, openOnboarding),
  };
}
