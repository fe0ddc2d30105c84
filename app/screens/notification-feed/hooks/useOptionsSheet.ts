import { useTranslation } from 'app/config/translations/useTranslation';
import type { NotificationFeedItem } from 'app/services/notification-feed/NotificationFeedItem';
import { useToast } from 'mobile-ui/corvel/useToast';
import { useState } from 'react';
import { useNotificationFeed } from './useNotificationFeed';

/** The sheet behind a row's three dots. It is open exactly while a notification is chosen. */
export function useOptionsSheet() {
  const t = useTranslation('NOTIFICATION_FEED.FAILURE');
  const toast = useToast();
  const { removeNotification } = useNotificationFeed();
  const [chosen, setChosen] = useState<NotificationFeedItem>();

  const close = () => setChosen(undefined);

  async function deleteChosen() {
    if (!chosen) return;
    close();
    const outcome = await removeNotification(chosen);
    if (outcome === 'failed') toast.present({ status: 'danger', title: t('DELETE_TITLE'), body: t('DELETE_BODY') });
  }

  return { isOpen: chosen !== undefined, openFor: setChosen, close, deleteChosen };
}
