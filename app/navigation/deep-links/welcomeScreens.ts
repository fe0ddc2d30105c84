import { WelcomeRoutes } from 'app/navigation/routes/welcome';
import { Deeplinks } from './Deeplinks';

export const welcomeScreens = {
  [WelcomeRoutes.Home]: Deeplinks.WelcomeAuth,
  [WelcomeRoutes.Onboarding]: Deeplinks.WelcomeSignUp,
  [WelcomeRoutes.Login]: Deeplinks.WelcomeLogin,
};
