import { currentUserSelector } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';

/** Whether the app has a session. This is what access is decided by. */
export function useIsAuthenticated(): boolean {
  return useAppSelector((state) => Boolean(currentUserSelector(state)));
}
