export const GUIDED_JOURNEY_PREPARING_JOURNEY_SCREEN = {
  CTA_BUTTON_TEXT: 'Voltar às jornadas',
  SUBTITLE:
    'Nossa equipe de cuidado está escolhendo cada etapa para você. Ela aparece nas suas jornadas assim que ficar pronta.',
  TITLE: 'Estamos preparando sua jornada',
};
