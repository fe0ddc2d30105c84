import type { ErrorCodeEntry } from 'app/components/forms/FormErrors';
import { getErrorMessage } from 'app/components/forms/getErrorMessage';
import { I18n } from 'app/config/translations/I18n';
import { describeLoginFailure } from 'app/screens/welcome/login/describeLoginFailure';

export interface LoginRefusal {
  /** Neither the e-mail nor the password is the reason. */
  isGeneral: boolean;
  /** Both fields are marked, without saying which one is wrong. */
  isSensitive: boolean;
  toast?: string;
  /** Shown inside the form. */
  notice?: ErrorCodeEntry;
}

/** What the form shows after a failed sign-in. `expectsGeneral`: it was the first try, or the last failure was general. */
export function answerLoginFailure(failure: unknown, expectsGeneral: boolean): LoginRefusal {
  const { general, sensitiveMessage } = describeLoginFailure(failure);
  if (!general) return { isGeneral: false, isSensitive: true, toast: sensitiveMessage };

  const refusal = { isGeneral: true, isSensitive: expectsGeneral };
  const notice = getErrorMessage('login', { general }, 'general');
  // The catalogue lists no text for this code, so there is no notice, and the toast is the only sign of the failure.
  if (typeof notice !== 'object') return { ...refusal, toast: I18n.t('ERRORS.LOGIN.CALL_ERROR') };
  return { ...refusal, notice, toast: expectsGeneral && !notice.officeUrl ? I18n.t(notice.i18n) : undefined };
}
