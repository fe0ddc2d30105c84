import { I18n } from 'app/config/translations/I18n';
import { toasts } from 'mobile-ui/corvel/toast/toasts';

/** Says that something failed, in place of an earlier toast with the same text. Gives the toast's id. */
export function showFailureToast(text?: string): string {
  const title = text || I18n.t('UTILS.ERROR_UNKNOWN');
  for (const shown of toasts.getAll()) if (shown.title === title) toasts.dismiss(shown.id);
  return toasts.present({ status: 'danger', title, dismissible: true });
}
