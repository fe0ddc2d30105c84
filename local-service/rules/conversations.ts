import { emptyConversation, type IChatMessage, type IConversation } from 'local-service/data/conversations';
import type { IAccount } from 'local-service/data/people';
import type { Service } from 'local-service/Service';
import { findProfessional } from './findProfessional';

export function conversationsOf({ state }: Service, userId: string): IConversation[] {
  return state.conversations.filter(({ participants }) => participants.some(({ id }) => id === userId));
}

export function unreadIn({ messages }: IConversation, userId: string): IChatMessage[] {
  return messages.filter(({ senderId, isRead }) => !isRead && senderId !== userId);
}

export function announceChange({ state }: Service, { participants }: IConversation): void {
  for (const { id } of participants) state.chatChanges.emit(id);
}

export function addMessage(service: Service, conversation: IConversation, senderId: string, text: string): void {
  conversation.messages.push({ senderId, text, createdAt: service.now(), isRead: false });
  announceChange(service, conversation);
}

/** Returns the payload of the push that the chat service would send for the message. */
export function writeAsProfessional(service: Service, { profile }: IAccount, professionalId: number, text: string) {
  const professional = findProfessional(professionalId);
  const empty = emptyConversation({ id: String(profile.id), name: profile.displayName ?? '' }, professional);
  const conversation = service.state.conversations.find(({ id }) => id === empty.id) ?? empty;
  if (conversation === empty) service.state.conversations.push(empty);
  addMessage(service, conversation, String(professionalId), text);

  const timestamp = service.now().getTime();
  return {
    conversation: { id: empty.id, participants: Object.fromEntries(empty.participants.map(({ id }) => [id, {}])) },
    sender: empty.participants[1],
    message: { text, createdAt: timestamp },
    timestamp,
  };
}
