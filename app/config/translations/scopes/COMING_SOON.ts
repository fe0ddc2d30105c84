export const COMING_SOON = {
  TITLE: 'Em breve',
  MESSAGE: 'Esta parte do app ainda não está pronta. Estamos preparando tudo com cuidado.',
  FEATURES: {
    INITIAL_RECEPTION: 'Acolhimento inicial',
    POST_ONBOARDING: 'Primeiros passos',
    SESSION_INSIGHTS: 'Como foi sua sessão',
  },
};
