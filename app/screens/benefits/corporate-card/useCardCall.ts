import { failureText } from 'app/components/requests/failureText';
import { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { LoggerService } from 'app/config/logging/LoggerService';
import { I18n } from 'app/config/translations/I18n';
import { useBusyFlag } from 'app/hooks/useBusyFlag';
import { useSingleFlight } from 'app/hooks/useSingleFlight';
import { useState } from 'react';

/** Runs a card's calls, one at a time. The text of the last failure stays until another replaces it. */
export function useCardCall() {
  const [isBusy, whileBusy] = useBusyFlag();
  const [errorText, setErrorText] = useState('');

  const run = useSingleFlight(async (call: () => Promise<void>, onFailure?: (error: unknown) => void) => {
    try {
      await whileBusy(call);
    } catch (error) {
      // A refusal by the server is an ordinary answer. It is not logged, since it may repeat what the person typed.
      if (!(error instanceof HttpRequestError)) LoggerService.error(error, { scope: 'CorporateCard' });
      setErrorText(failureText(error, I18n.t('UTILS.ERROR')));
      onFailure?.(error);
    }
  });

  return { isBusy, errorText, run };
}
