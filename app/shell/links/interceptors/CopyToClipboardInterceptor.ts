import { showFailureToast } from 'app/components/alerts/showFailureToast';
import { I18n } from 'app/config/translations/I18n';
import { clipboard } from 'app/platform/clipboard';
import { toasts } from 'mobile-ui/corvel/toast/toasts';
import type { DeeplinkInterceptor } from './DeeplinkInterceptor';
import { linkContains } from './linkContains';

/** A clipboard link copies its text and opens no screen. */
export const CopyToClipboardInterceptor: DeeplinkInterceptor = {
  onDeepLink({ mappedUrl, route, query }) {
    if (!linkContains(mappedUrl, 'clipboard')) return route;
    void copyAndTell(query);
    return 'handled';
  },
};

async function copyAndTell(query: Record<string, string>): Promise<void> {
  if (query.text === undefined || (await clipboard.copy(query.text))) {
    toasts.present({ status: 'success', title: extractMessage(query), dismissible: true });
  } else {
    showFailureToast(I18n.t('DEEPLINK.CLIPBOARD.FAILED'));
  }
}

function extractMessage({ message, title }: Record<string, string>): string {
  if (message) return message;
  return title ? I18n.t('DEEPLINK.CLIPBOARD.BODY_WITH_TITLE', { title }) : I18n.t('DEEPLINK.CLIPBOARD.BODY');
}
