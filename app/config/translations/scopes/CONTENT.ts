export const CONTENT = {
  BOOKMARK: {
    ERRORS: {
      INVALIDUSER: {
        BODY: 'Seus favoritos ficam guardados na sua conta, para você voltar a eles quando quiser.',
        PRIMARYBUTTON: 'Entrar na conta',
        TITLE: 'Entre para favoritar',
      },
    },
  },
  CLOSE: 'Fechar',
  MINUTES: '{{amount}} min',
  OMVI_TAG: 'Omvi',
  PLAYER: {
    CLOSE_MINI: 'Fechar Mini Player',
    CLOSE_VIDEO: 'Fechar o vídeo',
    EXPAND: 'Abrir o player: {{title}}',
    FAILED: {
      BODY: 'Confira a conexão e toque em reproduzir para tentar de novo. Guardamos o ponto em que você parou.',
      BUTTON: 'Entendi',
      TITLE: 'Não conseguimos reproduzir',
    },
    JUMP_BACK: 'Voltar 10 segundos',
    JUMP_FORWARD: 'Avançar 10 segundos',
    MINIMIZE: 'Minimizar o player',
    PAUSE: 'Pausar',
    PLAY: 'Reproduzir',
    POSITION: 'Posição',
    SPEED: 'Velocidade: {{label}}',
    TOGGLE_CONTROLS: 'Mostrar ou esconder os controles',
  },
  PLAY_CONTENT: {
    AUDIO: 'Ouvir agora',
    EXERCISE: 'Começar exercício',
    JOURNEY: 'Começar jornada',
    MEDIA: 'Reproduzir',
    TEST: 'Fazer o teste',
    VIDEO: 'Assistir agora',
    WEBVIEW: 'Ler agora',
  },
  PREPARING_RESULT: 'Preparando seu resultado',
  SECONDS: '{{amount}} seg',
  SHARE: {
    DIALOG_TITLE: 'Compartilhar "{{title}}"',
    ERRORS: {
      OPENNING_MODAL: 'Não conseguimos abrir o compartilhamento. Tente de novo.',
    },
    MESSAGE_ANDROID: 'Encontrei "{{title}}" no Velmori e lembrei de você: {{url}}',
    MESSAGE_IOS: 'Encontrei "{{title}}" no Velmori e lembrei de você.',
    SUBJECT: '{{title}}, no Velmori',
  },
  SPEED_RATE: {
    MODAL_CLOSE_BUTTON: 'Fechar',
    MODAL_HEADER: 'Velocidade de reprodução',
  },
};
