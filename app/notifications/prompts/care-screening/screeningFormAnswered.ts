import { LoggerService } from 'app/config/logging/LoggerService';
import { storage } from 'app/platform/storage';

const KEY = 'SCREENING_FORM_ANSWERED_STORAGE_KEY';

function logFailure(error: unknown): null {
  LoggerService.error(error, { scope: 'screeningFormAnswered' });
  return null;
}

/** Whether the care-screening form has been finished on this phone. Neither operation fails. */
export const screeningFormAnswered = {
  read: async () => (await storage.get(KEY).catch(logFailure)) !== null,
  note: () => storage.set(KEY, 'SCREENING_FORM_ANSWERED').catch(logFailure),
};
