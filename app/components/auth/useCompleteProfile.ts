import { currentProfileSelector } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { profileCompleteness } from './profileCompleteness';

/** Which of the data that the service requires the user's profile already has. */
export function useCompleteProfile() {
  return profileCompleteness(useAppSelector(currentProfileSelector));
}
