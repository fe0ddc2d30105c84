export const GUIDED_JOURNEY_START_JOURNEY_SCREEN = {
  FIRST_STAGE: {
    TITLE: 'Sua jornada está pronta',
    START_JOURNEY_BUTTON: 'Ver como funciona',
  },
  SECOND_STAGE: {
    FIRST_FEAT: 'Praticar',
    SECOND_FEAT: 'Avaliar',
    THIRD_FEAT: 'Concluir',
    SUBTITLE: 'A cada semana chegam novas práticas. De tempos em tempos, perguntamos como você está.',
    CARD: {
      TITLE: 'No seu ritmo',
      SUBTITLE:
        'As semanas contam a partir de hoje. Se uma delas ficar corrida, tudo bem: as práticas esperam por você.',
    },
    START_JOURNEY_BUTTON: 'Começar minha jornada',
  },
};
