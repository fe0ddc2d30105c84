import { isRecord } from 'app/utils/isRecord';
import { parseJson } from 'app/utils/parseJson';

export interface ChatPush {
  conversationId: string;
  isGroup: boolean;
  senderId: string;
  senderName?: string;
  senderPhotoUrl?: string;
  text?: string;
  attachmentUrl?: string;
  /** Both in milliseconds. */
  createdAt?: number;
  timestamp?: number;
}

/** Reads the chat service's payload, which comes as a JSON text or already parsed. Nothing when it is not one. */
export function readChatPush(payload: unknown): ChatPush | undefined {
  const push = typeof payload === 'string' ? parseJson(payload) : payload;
  const conversationId = textAt(push, 'conversation', 'id');
  const senderId = textAt(push, 'sender', 'id');
  if (!conversationId || !senderId) return undefined;

  return {
    conversationId,
    isGroup: Object.keys(valueAt(push, ['conversation', 'participants']) ?? {}).length > 2,
    senderId,
    senderName: textAt(push, 'sender', 'name'),
    senderPhotoUrl: textAt(push, 'sender', 'photoUrl'),
    text: textAt(push, 'message', 'text'),
    attachmentUrl: textAt(push, 'message', 'attachment', 'url'),
    createdAt: Number(textAt(push, 'message', 'createdAt')) || undefined,
    timestamp: Number(textAt(push, 'timestamp')) || undefined,
  };
}

function valueAt(holder: unknown, path: string[]): unknown {
  return path.reduce((value, name) => (isRecord(value) ? value[name] : undefined), holder);
}

function textAt(holder: unknown, ...path: string[]): string | undefined {
  const value = valueAt(holder, path);
  return value ? String(value) : undefined;
}
