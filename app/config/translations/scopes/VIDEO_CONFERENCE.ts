export const VIDEO_CONFERENCE = {
  LOADING: 'Preparando sua sessão…',
  GIVE_UP: 'Parar de esperar',
  TITLE: 'Sessão por vídeo',
  LEAVE: {
    ACTION: 'Sair da sessão',
    TITLE: 'Quer sair da sessão?',
    BODY: 'Enquanto durar o seu horário, você pode entrar de novo.',
    STAY: 'Continuar na sessão',
  },
};
