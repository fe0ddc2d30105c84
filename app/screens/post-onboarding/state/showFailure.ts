import { showFailureAlone } from 'app/components/alerts/showFailureAlone';
import { I18n } from 'app/config/translations/I18n';

export function showFailure(body: string): void {
  showFailureAlone(I18n.t('POST_ONBOARDING.FAILURE.TITLE'), body);
}
