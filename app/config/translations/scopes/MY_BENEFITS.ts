export const MY_BENEFITS = {
  SCREEN_TITLE: 'Meus benefícios',
  LOAD_FAILED: 'Não conseguimos carregar seus benefícios. Confira a conexão e tente de novo.',
  SECTIONS_LABELS: {
    ACTIVE: 'Seus benefícios',
    ADD_FROM: 'Adicionar benefício da empresa',
  },
};
