export const COMING_SOON = {
  TITLE: 'Em breve',
  MESSAGE: 'Esta parte do app ainda não está pronta. Estamos preparando tudo com cuidado.',
  FEATURES: {
  },
};
