import { currentProfileSelector } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';

/** The name to greet the user with; empty while there is no profile. */
export function useUserName(): string {
  return useAppSelector((state) => currentProfileSelector(state)?.displayName ?? '');
}
