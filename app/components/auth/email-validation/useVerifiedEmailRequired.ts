import { useSingleFlight } from 'app/hooks/useSingleFlight';
import { useAlertEmailValidation } from './useAlertEmailValidation';

/**
 * Guards a press that commits the user: a new account whose e-mail is not verified gets the prompt instead, and the
 * result is `undefined`. The check is a request, so further presses don't count until check and action have ended.
 */
export function useVerifiedEmailRequired<Args extends unknown[], Result>(
  action: (...args: Args) => Result | Promise<Result>,
): (...args: Args) => Promise<Result | undefined> {
  const { canShowAlert, onShowAlert } = useAlertEmailValidation();

  return useSingleFlight(async (...args: Args) => {
    if (!(await canShowAlert())) return action(...args);
    onShowAlert();
    return undefined;
  });
}
