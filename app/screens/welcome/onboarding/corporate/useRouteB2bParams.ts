import { useRouteParams } from 'app/navigation/useRouteParams';
import { accountLoginSelector } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import type { B2bCodes } from './B2bCodes';
import { type B2bParams, findPrefilledCodes } from './findPrefilledCodes';

/** The codes that came with a link, so that nobody has to type them. */
export function useRouteB2bParams(): B2bCodes {
  const params = useRouteParams<B2bParams>();
  const pending = useAppSelector((state) => accountLoginSelector(state).activateReferralCode);
  return findPrefilledCodes(params, pending);
}
