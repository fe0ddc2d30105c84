import type { Identifier } from 'app/services/Identifier';

export const ChatRoutes = {
  Conversations: 'chat_conversations',
  ChatWithProfessional: 'chat_professional',
} as const;

declare module 'app/navigation/RouteParams' {
  interface RouteParams {
    [ChatRoutes.ChatWithProfessional]: {
      professional?: { id: Identifier; name?: string; photoUrl?: string | null };
      /** When only the id is known. */
      professionalId?: Identifier;
      /** Sent in the user's name once the conversation has loaded. */
      automaticMessage?: string;
      /** One of `ChatNavigationFrom`. */
      from?: string;
    };
  }
}
