import { NavigationService } from 'app/navigation/NavigationService';
import { WelcomeRoutes } from 'app/navigation/routes/welcome';

/** The way back into an account: its recovery where the server offers that, else the help desk. */
export function useNavigateAccountRecovery(recoveryAvailable?: boolean, params: object = {}): () => void {
  return () =>
    NavigationService.navigate(recoveryAvailable ? WelcomeRoutes.AccountRecovery : WelcomeRoutes.Support, params);
}
