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
    APPOINTMENT_SESSION_SUBTITLE: 'a primeira sessão?',
    APPOINTMENT_SESSION_TEXT_BODY1:
      'É uma conversa por vídeo, aqui no app, no horário que você escolher. Basta um lugar tranquilo e internet.',
    APPOINTMENT_SESSION_TEXT_BODY2:
      'Não precisa preparar nada. Você conta o que quiser, no seu ritmo, e tudo fica em sigilo.',
    APPOINTMENT_SESSION_TEXT_BODY3:
      'No fim, vocês combinam os próximos passos. Se não houver sintonia, tudo bem escolher outra pessoa.',
    APPOINTMENT_SESSION_TITLE: 'Como funciona',
    GENDER_ALL: 'Todos os gêneros',
    GENDER_FEMALE: 'Mulheres',
    GENDER_MALE: 'Homens',
    GENDER_NON_BINARY: 'Pessoas não binárias',
    HEADER_SUBTITLE: 'Profissionais que podem ajudar você agora',
    NO_RESULTS: {
      SUBTITLE: 'Mude sua escolha ou veja a lista completa de profissionais.',
      TITLE: 'Ninguém com esse perfil por agora',
    },
    PLACEHOLDER_SELECT: 'Escolher gênero',
    PLACEHOLDER_SELECT_ITEM: 'Gênero de quem atende',
    SEEN_ALL_PROFESSIONALS: 'Ver lista completa',
  },
};
