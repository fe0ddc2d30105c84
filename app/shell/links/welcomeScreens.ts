import { Deeplinks } from 'app/navigation/deep-links/Deeplinks';
import { WelcomeRoutes } from 'app/navigation/routes/welcome';

export const welcomeScreens = {
  [WelcomeRoutes.Home]: Deeplinks.WelcomeAuth,
  [WelcomeRoutes.Onboarding]: Deeplinks.WelcomeSignUp,
  [WelcomeRoutes.Login]: Deeplinks.WelcomeLogin,
};
