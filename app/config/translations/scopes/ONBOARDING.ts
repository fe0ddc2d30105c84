export const ONBOARDING = {
  FEATURES: {
    BUTTON_NEXT: 'Avançar para a próxima tela',
  },
};
