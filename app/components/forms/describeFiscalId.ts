import type { HttpErrorBody } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { LocaleService } from 'app/services/locale/LocaleService';
import type { FiscalDuplicateError } from './FiscalDuplicateError';

/** A CPF that is taken, and who holds it. */
export function describeFiscalId(
  fiscalId: string | undefined,
  refusal: HttpErrorBody | undefined,
): Pick<FiscalDuplicateError, 'data' | 'fiscalId'> {
  const { userId, maskedEmail, isActive } = refusal?.data ?? {};
  return {
    fiscalId: fiscalId ? LocaleService.applyMask(fiscalId) : undefined,
    data: {
      userId: typeof userId === 'string' || typeof userId === 'number' ? String(userId) : undefined,
      maskedEmail: typeof maskedEmail === 'string' ? maskedEmail : undefined,
      isActive: typeof isActive === 'boolean' ? isActive : undefined,
    },
  };
}
