import { I18n } from 'app/config/translations/I18n';
import { toasts } from 'mobile-ui/corvel/toast/toasts';

export function showFailure(body: string): void {
  toasts.dismissAll();
  toasts.present({ status: 'danger', dismissible: true, title: I18n.t('POST_ONBOARDING.FAILURE.TITLE'), body });
}
