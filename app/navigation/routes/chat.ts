export const ChatRoutes = {
  Conversations: 'chat_conversations',
  ChatWithProfessional: 'chat_professional',
} as const;
