import { failureText } from 'app/components/requests/failureText';
import { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { I18n } from 'app/config/translations/I18n';
import { toasts } from 'mobile-ui/corvel/toast/toasts';

export function showFailure(error?: unknown) {
  const message = error instanceof HttpRequestError && error.json.message;
  const fallback = (typeof message === 'string' && message) || I18n.t('INITIAL_RECEPTION.FAILURE.BODY');
  toasts.dismissAll();
  toasts.present({
    status: 'danger',
    dismissible: true,
    title: I18n.t('INITIAL_RECEPTION.FAILURE.TITLE'),
    body: failureText(error, fallback),
  });
}
