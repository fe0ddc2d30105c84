import { Deeplinks } from 'app/navigation/deep-links/Deeplinks';
import { INVITE_MAIN_SCREEN, LOGIN_SCREEN, SIGNUP_SCREEN } from 'app/navigation/routes/auth';

export const authGateScreens = {
  [INVITE_MAIN_SCREEN]: Deeplinks.Auth,
  [SIGNUP_SCREEN]: Deeplinks.SignUp,
  [LOGIN_SCREEN]: Deeplinks.Login,
};
