import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { welcomeReadySelector } from './welcomeSelectors';

export function useWelcomeIsReady() {
  return { isWelcomeReady: useAppSelector(welcomeReadySelector) };
}
