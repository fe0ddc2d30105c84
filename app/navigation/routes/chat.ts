import type { RouteParams } from 'app/navigation/RouteParams';
import type { Identifier } from 'app/services/Identifier';

export const ChatRoutes = {
  Conversations: 'chat_conversations',
  ChatWithProfessional: 'chat_professional',
} as const;

/** Each conversation is a screen of its own, in which somebody may have begun to write. */
export function chatIdOf(params?: RouteParams[typeof ChatRoutes.ChatWithProfessional]): string {
  return String(params?.professional?.id ?? params?.professionalId);
}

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
