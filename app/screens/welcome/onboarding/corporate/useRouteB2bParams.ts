import type { WelcomeRoutes } from 'app/navigation/routes/welcome';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { accountLoginSelector } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import type { B2bCodes } from './B2bCodes';
import { findPrefilledCodes } from './findPrefilledCodes';

/** The codes that came with a link, so that nobody has to type them. */
export function useRouteB2bParams(): B2bCodes {
  const params = useRouteParams<typeof WelcomeRoutes.Onboarding>();
  const pending = useAppSelector((state) => accountLoginSelector(state).activateReferralCode);
  return findPrefilledCodes(params, pending);
}
