export const CHAT = {
  MY_CHATS: 'Meus Chats',
  CONVERSATION: 'Conversa',
  ERROR_CONVERSATION: {
    MESSAGE: 'Não conseguimos encontrar o chat.',
  },
  NOTIFICATION_BOTTOM_SHEET: {
    TITLE: 'Não perca novas mensagens, ative agora as notificações!',
    ACTIONS: {
      ACTIVATE: 'Ativar notificações',
      REMINDER_LATER: 'Lembrar-me depois',
    },
  },
};
