export const DATA_SESSION_INSIGHTS = {
  REASONS: {
    TITLE: 'Quais foram os principais temas\nabordados na sessão?',
    SUBTITLE: 'Escolha um ou mais temas.',
    SEARCH_PLACEHOLDER: 'Procure os temas',
    TAB: '{{title}} ({{total}})',
    DATE_DAY_FORMAT: 'DD/MM/YYYY [|] HH:mm',
    DATE_DAY_END_FORMAT: 'HH:mm',
    SESSION_DATE: '{{day}} - {{dayEnd}}',
    EMPTY: {
      TITLE: 'Nenhum tema foi encontrado :(',
      SUBTITLE: 'Procure outro tema ou utilize os filtros',
    },
    ERROR: {
      TITLE: 'Ops! Algo deu errado :(',
      SUBTITLE: 'Por favor, tente atualizar.',
    },
    SELECTED_THEME: '{{total}} tema{{extraString}} selecionado{{extraString}}',
  },
  RATING: {
    VALUE: '{{value}} de 10',
    SLIDE_LEFT_LABEL: 'Ajudou pouco',
    SLIDE_RIGHT_LABEL: 'Ajudou muito',
    TEXT_MANY_SELECTED_REASONS:
      'Como você acha que essa sessão te\najudou a tratar, entender ou evoluir\nnos temas abordados?',
    TEXT_ONE_SELECTED_REASON:
      'Como você acha que essa sessão te\najudou a tratar, entender ou evoluir\nem relação a {{name}}?',
  },
  SCHEDULE_NEXT_SESSION: {
    TITLE: 'Continua trilhando sua jornada de autocuidado.',
    SUBTITLE: 'Agenda agora mesmo sua próxima sessão com {{professionalName}}',
  },
  LAST_SESSION: {
    TITLE: 'Sua última sessão',
    BODY: 'Como foi sua sessão com {{professionalName}} em {{date}}?',
    PRIMARY_BUTTON_TEXT: 'Avaliar sessão',
    RATING_NOT_SELECTED: 'Escolha uma nota para continuar.',
    FETCH_FAILURE: 'Não conseguimos carregar sua última sessão.',
    SEND_FAILURE: 'Não conseguimos enviar sua avaliação. Tente de novo.',
  },
};
