import { I18n } from 'app/config/translations/I18n';
import { type ShareContent, type ShareOptions, share } from 'app/platform/share';
import { toasts } from 'mobile-ui/corvel/toast/toasts';

/**
 * Tells whether the content was shared, and rejects when the share sheet cannot open. Where there is no such sheet, the
 * content is copied, and a toast says so.
 */
export async function openShareSheet(content: ShareContent, options?: ShareOptions): Promise<boolean> {
  const outcome = await share(content, options);
  if (outcome === 'copied') toasts.present({ status: 'success', title: I18n.t('WEB_PAGE.COPIED_TO_SHARE') });
  return outcome !== 'dismissed';
}
