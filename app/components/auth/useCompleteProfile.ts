import { currentProfileSelector } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { profileCompleteness } from './profileCompleteness';

/** Tells which of the required data the user's profile already has. */
export function useCompleteProfile() {
  return profileCompleteness(useAppSelector(currentProfileSelector));
}
