export const MY_BENEFITS = {
  SCREEN_TITLE: 'Meus benefícios',
  SECTIONS_LABELS: {
    ACTIVE: 'Seus benefícios',
    ADD_FROM: 'Adicionar benefício da empresa',
  },
};
