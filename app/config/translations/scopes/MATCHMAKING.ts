export const MATCHMAKING = {
  NAV_TITLE: 'Quem combina com você',
  ACTIONS: {
    START: 'Começar',
    SEARCH_ON_YOUR_OWN: 'Buscar por conta própria',
    NEXT: 'Continuar',
    NO_PREFERENCE: 'Não tenho preferência',
  },
  WELCOME: {
    TITLE: 'Encontre quem combina com você',
    NOTES: 'Responda a algumas perguntas e indicamos três profissionais para o seu momento. Leva uns dois minutos.',
  },
  FORM: {
    LOAD_FAILED: 'Não conseguimos carregar as opções.',
    REASON: { TITLE: 'O que traz você aqui?', SUBTITLE: 'Escolha até dois motivos.' },
    IMPORTANCE: { TITLE: 'O que importa em quem vai atender você?', UNANSWERED: 'Sem resposta' },
    PREFERENCES: { TITLE: 'Conte suas preferências', COMPLETED: '{{label}}: respondido' },
    APPROACH_TYPES: { TITLE: 'Quais abordagens você prefere?', SUBTITLE: 'Escolha uma ou duas.' },
  },
  LOADING_RECOMMENDATIONS: { TITLE: 'Procurando quem combina com você…' },
  MATCH_RESULTS: {
    TITLE: 'Profissionais para o seu momento',
    SUBTITLE: 'Com base nas suas respostas',
    EDIT: 'Editar',
    EDIT_LABEL: 'Editar respostas',
    LOAD_MORE: 'Ver outras indicações',
    GO_TO_SEARCH: 'Buscar por conta própria',
    EMPTY_STATE: {
      TITLE: 'Sem mais indicações com esse perfil',
      NOTES: 'Com outras respostas, podemos encontrar mais profissionais para você.',
      BUTTON_TEXT: 'Responder de novo',
    },
    RECOMMENDATIONS: {
      RATING_TOTAL: '({{count}})',
      REALIZED_SERVICES: 'atendimentos',
      REALIZED_SERVICES_ONE: 'atendimento',
      SCHEDULE_SESSION: 'Agendar sessão',
      SCHEDULE_SESSION_WITH: 'Agendar sessão com {{name}}',
    },
  },
};
