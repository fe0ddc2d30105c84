export const COMING_SOON = {
  TITLE: 'Em breve',
  MESSAGE: 'Esta parte do app ainda não está pronta. Estamos preparando tudo com cuidado.',
  FEATURES: {
    BENEFITS: 'Meus benefícios',
    CHECK_UP: 'Check-up de bem-estar',
    DATA_SHARING: 'Compartilhamento de dados',
    DEPENDENTS: 'Dependentes',
    INITIAL_RECEPTION: 'Acolhimento inicial',
    GUIDED_JOURNEY: 'Jornada de cuidado',
    POST_ONBOARDING: 'Primeiros passos',
    SESSION_INSIGHTS: 'Como foi sua sessão',
    SUBSCRIPTIONS: 'Meus planos',
    SUPPORT: 'Ajuda',
    SURVEYS: 'Questionário',
  },
};
