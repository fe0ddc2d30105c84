export const DATA_SESSION_INSIGHTS = {
  REASONS: {
    TITLE: null,
    SUBTITLE: null,
    SEARCH_PLACEHOLDER: null,
    DATE_DAY_FORMAT: 'DD/MM/YYYY [|] HH:mm',
    DATE_DAY_END_FORMAT: 'HH:mm',
    SESSION_DATE: '{{day}} - {{dayEnd}}',
    EMPTY: {
      TITLE: null,
      SUBTITLE: null,
    },
    ERROR: {
      TITLE: null,
      SUBTITLE: null,
    },
    SELECTED_THEME: '{{total}} tema{{extraString}} selecionado{{extraString}}',
  },
  RATING: {
    SLIDE_LEFT_LABEL: 'Ajudou pouco',
    SLIDE_RIGHT_LABEL: 'Ajudou muito',
    TEXT_MANY_SELECTED_REASONS:
      'Como você acha que essa sessão te\najudou a tratar, entender ou evoluir\nnos temas abordados?',
    TEXT_ONE_SELECTED_REASON:
      'Como você acha que essa sessão te\najudou a tratar, entender ou evoluir\nem relação a {{name}}?',
  },
  SCHEDULE_NEXT_SESSION: {
    TITLE: null,
    SUBTITLE: 'Que tal já agendar a próxima sessão com {{professionalName}}?',
  },
  LAST_SESSION: {
    TITLE: null,
    BODY: 'Como foi sua sessão com {{professionalName}} em {{date}}?',
    PRIMARY_BUTTON_TEXT: null,
    RATING_NOT_SELECTED: null,
    FETCH_FAILURE: null,
    SEND_FAILURE: null,
  },
};
