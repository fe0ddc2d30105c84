export const CHAT = {
  MY_CHATS: 'Meus Chats',
  CONVERSATION: 'Conversa',
  ERROR_CONVERSATION: {
    MESSAGE: 'Não conseguimos encontrar o chat.',
  },
  NOT_SENT: 'Sua mensagem não foi enviada. Escreva de novo, por favor.',
  SIGNED_OUT: {
    TITLE: 'Suas conversas',
    MESSAGE: 'Entre na sua conta para escrever a quem cuida de você.',
    ACTION: 'Entrar ou criar conta',
  },
  PUSH: { CHANNEL: 'Meus chats', TITLE: 'Notification', BODY: 'Enviou uma mensagem para você' },
  NOTIFICATION_BOTTOM_SHEET: {
    TITLE: 'Não perca novas mensagens, ative agora as notificações!',
    ACTIONS: {
      ACTIVATE: 'Ativar notificações',
      REMINDER_LATER: 'Lembrar-me depois',
    },
  },
};
