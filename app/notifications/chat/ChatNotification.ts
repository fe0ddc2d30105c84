import { LoggerService } from 'app/config/logging/LoggerService';
import { DeeplinkBuilder } from 'app/navigation/deep-links/DeeplinkBuilder';
import { Deeplinks } from 'app/navigation/deep-links/Deeplinks';
import { openNotificationLink } from 'app/notifications/openNotificationLink';
import type { PushLoginEvent } from 'app/notifications/push/PushEvents';
import { PushNotificationService } from 'app/notifications/push/PushNotificationService';
import type { ReportedNotification } from 'app/platform/local-notifications/LocalNotifications';
import { localNotifications } from 'app/platform/localNotifications';
import { os } from 'app/platform/os';
import { storage } from 'app/platform/storage';
import { NotificationService } from 'app/services/notifications/NotificationService';
import { AsyncStorageKeys } from 'app/services/session/AsyncStorageKeys';
import { oneAtATime } from 'app/utils/oneAtATime';
import { type ChatPush, readChatPush } from './readChatPush';

const TOKEN_KEY = AsyncStorageKeys.UserNotificationToken;

const inTurn = oneAtATime();

async function register({ enabled }: PushLoginEvent): Promise<void> {
  const tokenId = enabled && (await PushNotificationService.getPushToken());
  if (!tokenId || tokenId === (await storage.get(TOKEN_KEY))) return;
  await NotificationService.sendChatUserNotificationToken({ tokenId, source: os.name });
  await storage.set(TOKEN_KEY, tokenId);
}

async function unregister(): Promise<void> {
  const tokenId = await storage.get(TOKEN_KEY);
  if (!tokenId) return;
  // First, so that the next user registers the phone anew even when this request fails.
  await storage.remove(TOKEN_KEY);
  await NotificationService.sendChatUserNotificationToken({ tokenId, source: os.name, enabled: false });
}

function linkTo(push?: ChatPush): string {
  if (!push) return DeeplinkBuilder.withLink(Deeplinks.ChatHome).build();
  return DeeplinkBuilder.withLink(Deeplinks.ChatConversation).addPathParam('professionalId', push.senderId).build();
}

/** The pushes of the chat service. */
export const ChatNotification = {
  initialize(): void {
    PushNotificationService.addEventListener('login', (event) => inTurn(() => register(event)));
    PushNotificationService.addEventListener('logout', () => inTurn(unregister));
  },

  /** A tap opens the conversation. A push that has only arrived, Android leaves to the app to draw. Never fails. */
  async onNotification({ userInteraction, data = {} }: ReportedNotification): Promise<void> {
    const push = readChatPush(data.talkjs);
    if (userInteraction) return openNotificationLink(linkTo(push));
    if (!push || os.name !== 'android') return;
    try {
      await localNotifications.show({
        id: push.conversationId,
        title: data.title ? String(data.title) : push.senderName,
        message: String(data.message ?? push.text ?? ''),
        userInfo: { talkjs: data.talkjs },
      });
    } catch (error) {
      LoggerService.error(error, { scope: 'ChatNotification.onNotification' });
    }
  },
};
