export const SURVEYS = {
  HEADER_TITLE: 'Questionário',
  MENU_TITLE: 'Avaliação de bem-estar no trabalho',
  TITLES: {
    WELLBEING_INDEX: 'Índice de bem-estar',
  },
};
