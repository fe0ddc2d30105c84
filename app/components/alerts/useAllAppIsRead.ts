import { useAppReady } from 'app/store/app-state/useAppReady';
import { useWelcomeIsReady } from 'app/store/welcome/useWelcomeIsReady';

export function useAllAppIsRead() {
  const appReady = useAppReady();
  const { isWelcomeReady } = useWelcomeIsReady();
  return { isAllAppReady: appReady && isWelcomeReady, appReady, isWelcomeReady };
}
