export const TRIAGE = {
  FORM: {
    BOTTOM_SHEET: {
      BODY: 'Com algumas respostas suas, indicamos o cuidado que combina com seu momento.',
      LATER_BTN: 'Lembrar depois',
      PRIMARY_BTN: 'Responder agora',
      TITLE: 'Como você tem se sentido?',
    },
    SURVEY: {
      WEBVIEW_NAV_BAR: 'Questionário inicial',
    },
  },
  NAV_TITLE_PELLIX: 'Vamos conversar',
  PROFESSIONAL_RECOMMENDATION: {
    APPOINTMENT_SESSION_SUBTITLE: null,
    APPOINTMENT_SESSION_TEXT_BODY1: null,
    APPOINTMENT_SESSION_TEXT_BODY2: null,
    APPOINTMENT_SESSION_TEXT_BODY3: null,
    APPOINTMENT_SESSION_TITLE: null,
    GENDER_ALL: null,
    GENDER_FEMALE: null,
    GENDER_MALE: null,
    GENDER_NON_BINARY: null,
    HEADER_SUBTITLE: null,
    NO_RESULTS: {
      SUBTITLE: 'Mude sua escolha ou veja a lista completa de profissionais.',
      TITLE: 'Ninguém com esse perfil por agora',
    },
    PLACEHOLDER_SELECT: null,
    PLACEHOLDER_SELECT_ITEM: null,
    SEEN_ALL_PROFESSIONALS: null,
  },
};
