import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import { useInterval } from 'app/hooks/useInterval';
import { useNotificationPermission } from 'app/notifications/permission/useNotificationPermission';
import { os } from 'app/platform/os';
import { askForSession } from 'app/services/session/askForSession';
import { sessionSelectorUserId } from 'app/store/account/accountSelectors';
import { ChatActionCreator } from 'app/store/chat/ChatActionCreator';
import { ChatThunks } from 'app/store/chat/ChatThunks';
import { chatSelector } from 'app/store/chat/chatSelector';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { useEffect } from 'react';

/** The count of unread messages. With `autoCheckEnabled` it is fetched for each user who signs in, and kept fresh. */
export function useChatUnreadMessages({ autoCheckEnabled = false } = {}) {
  const dispatch = useAppDispatch();
  const unreadMessages = useAppSelector((state) => chatSelector(state).unreadMessages);
  const userId = useAppSelector(sessionSelectorUserId);
  const { granted } = useNotificationPermission();
  const interval = useRemoteConfig(
    RemoteConfigKeys.ChatUnreadMessagesCheckInterval,
    (minutes) => minutes * 60_000,
    false,
  );
  const check = () => void dispatch(ChatThunks.unreadMessages());

  useEffect(() => {
    if (!autoCheckEnabled || !userId) return;
    void askForSession(async () => (await dispatch(ChatThunks.unreadMessages())) !== 'failed');
  }, [autoCheckEnabled, userId, dispatch]);

  // Android tells the app of each push, which then asks for the count; iOS shows them without a word to the app.
  const hearsOfPushes = os.name === 'android' && granted;
  const isPolling = autoCheckEnabled && !hearsOfPushes && !interval.loading && interval.value > 0;
  useInterval(check, isPolling ? interval.value : null);

  return { ...unreadMessages, check, clear: () => void dispatch(ChatActionCreator.cleanUnreadMessages()) };
}
