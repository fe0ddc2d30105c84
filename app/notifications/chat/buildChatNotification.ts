import { I18n } from 'app/config/translations/I18n';
import type { NotificationMessage, RichNotification } from 'app/platform/rich-notifications/RichNotifications';
import { isWebAddress } from 'app/platform/web-page/isWebAddress';
import { generateAvatarUrl } from 'app/services/avatar/generateAvatarUrl';
import type { ChatPush } from './readChatPush';

interface Arrival {
  push: ChatPush;
  /** The push's own data, whose `title` and `message` win over the payload's. */
  data: Record<string, unknown>;
  /** What the conversation's notification shows already, oldest first. */
  earlier: ChatPush[];
  channelId: string;
  now: number;
}

/** The one notification of a conversation: its messages, or the picture when that is all there is to show. */
export function buildChatNotification({ push, data, earlier, channelId, now }: Arrival): RichNotification {
  const { conversationId, senderId, senderName, senderPhotoUrl, attachmentUrl, timestamp = now } = push;
  const text = data.message ? String(data.message) : push.text;
  const messages = [
    ...earlier.map((old) => toMessage(old, old.createdAt ?? now)),
    toMessage({ ...push, text }, timestamp),
  ];
  const talkjs = typeof data.talkjs === 'string' ? data.talkjs : JSON.stringify(data.talkjs);

  return {
    id: conversationId,
    channelId,
    title: String(data.title || senderName || I18n.t('CHAT.PUSH.TITLE')),
    body: text ?? I18n.t('CHAT.PUSH.BODY'),
    data: { senderId, notificationId: conversationId, talkjs },
    timestamp,
    largeIcon: isWebAddress(senderPhotoUrl) ? senderPhotoUrl : generateAvatarUrl(senderName ?? ''),
    style: attachmentUrl && earlier.length === 0 ? { picture: attachmentUrl } : { messages, isGroup: push.isGroup },
  };
}

function toMessage(
  { senderId, senderName = '', senderPhotoUrl, text }: ChatPush,
  timestamp: number,
): NotificationMessage {
  return {
    person: { id: senderId, name: senderName, icon: senderPhotoUrl },
    text: text ?? I18n.t('CHAT.PUSH.BODY'),
    timestamp,
  };
}
