import { showFailureToast } from 'app/components/alerts/showFailureToast';
import { I18n } from 'app/config/translations/I18n';
import { clipboard } from 'app/platform/clipboard';
import { toasts } from 'mobile-ui/corvel/toast/toasts';

/** Puts a text on the clipboard, and says whether that worked. */
export async function copyText(text: string): Promise<void> {
  if (await clipboard.copy(text)) toasts.present({ status: 'success', title: I18n.t('UTILS.COPY_SUCCESS') });
  else showFailureToast();
}
