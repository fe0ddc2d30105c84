import { showFailureAlone } from 'app/components/alerts/showFailureAlone';
import { failureText } from 'app/components/requests/failureText';
import { I18n } from 'app/config/translations/I18n';

export function showFailure(error?: unknown) {
  const fallback = I18n.t('INITIAL_RECEPTION.FAILURE.BODY');
  showFailureAlone(I18n.t('INITIAL_RECEPTION.FAILURE.TITLE'), failureText(error, fallback));
}
