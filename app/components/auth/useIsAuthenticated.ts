import { currentUserSelector } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';

/** Whether somebody is signed in. All that needs an account checks this. */
export function useIsAuthenticated(): boolean {
  return useAppSelector((state) => Boolean(currentUserSelector(state)));
}
