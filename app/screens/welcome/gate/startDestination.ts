import { DashboardRoutes } from 'app/navigation/routes/dashboard';
import { MAIN_SCREEN } from 'app/navigation/routes/main';
import { WelcomeRoutes } from 'app/navigation/routes/welcome';
import type { SessionUser } from 'app/services/session/SessionUser';
import type { WelcomeHistory } from 'app/store/welcome/WelcomeHistory';

interface StoredSituation {
  onboarding?: WelcomeHistory;
  accountRecoveryInProgress: boolean;
  session: { data?: Partial<SessionUser> };
}

/** Where a start of the app leads; nowhere for somebody who is to stay on the welcome home. */
export function startDestination({ onboarding, accountRecoveryInProgress, session }: StoredSituation) {
  const isSignedIn = Boolean(session.data?.userId);
  // What was left unfinished comes first. Every step that a sign-up can resume at needs the session.
  if (onboarding && isSignedIn) return { stack: WelcomeRoutes.Stack, screen: WelcomeRoutes.Onboarding };
  if (accountRecoveryInProgress) return { stack: WelcomeRoutes.Stack, screen: WelcomeRoutes.AccountRecovery };
  if (isSignedIn) return { stack: MAIN_SCREEN, screen: DashboardRoutes.Home };
  return undefined;
}
