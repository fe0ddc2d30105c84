import { isRecord } from 'app/utils/isRecord';

export interface ChatPush {
  conversationId: string;
  senderId: string;
  senderName?: string;
  text?: string;
}

/** Reads the chat service's payload, which comes as a JSON text or already parsed. Nothing when it is not one. */
export function readChatPush(payload: unknown): ChatPush | undefined {
  const push = typeof payload === 'string' ? parse(payload) : payload;
  if (!isRecord(push)) return undefined;

  const conversationId = textAt(push.conversation, 'id');
  const senderId = textAt(push.sender, 'id');
  if (!conversationId || !senderId) return undefined;
  return { conversationId, senderId, senderName: textAt(push.sender, 'name'), text: textAt(push.message, 'text') };
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

function textAt(holder: unknown, name: string): string | undefined {
  return isRecord(holder) && holder[name] ? String(holder[name]) : undefined;
}
