export const NOTIFICATION = {
  BOTTOM_SHEET: {
    ACTIONS: {
      ACTIVATE: 'Ativar notificações',
      REMINDER_LATER: 'Lembrar depois',
    },
    TITLE: 'Ative as notificações e receba lembretes das suas sessões',
  },
  CHANNEL_NAME_FALLBACK: 'Lembretes ({{name}})',
  CONTROL_PANEL: {
    CATEGORIES: {
      EMPTY_MESSAGE: 'Volte para ver os assuntos que você pode ajustar.',
      EMPTY_TITLE: 'Nada para ajustar aqui',
      LOAD_FAILED: 'Não conseguimos carregar suas escolhas. Confira a conexão e tente de novo.',
      RETRY: 'Tentar de novo',
      TITLE: 'O que você quer receber',
    },
    CHANNEL_SWITCH: '{{name}}: {{channel}}',
    CHANNELS_TYPES: {
      EMAIL: 'Por e-mail',
      PUSH: 'No celular',
    },
    INTEREST_FILTER: {
      BUTTON: 'Escolher assuntos',
      BUTTON_LABEL: 'Escolher assuntos de {{name}}',
      SCREEN_TITLE: 'Assuntos de {{name}}',
    },
    PERMISSIONS: {
      FEEDBACK: {
        BUTTON: 'Abrir ajustes',
        DISABLED: {
          TAG: 'Desativadas',
          TEXT: 'Seu celular não está mostrando nossos avisos. Ative as notificações nos ajustes para voltar a receber.',
        },
        ENABLED: {
          TAG: 'Ativadas',
          TEXT: 'Tudo certo. Você recebe os avisos e lembretes que escolher aqui.',
        },
        PARTIAL: {
          TAG: 'Em pausa',
          TEXT: 'Seu celular permite nossos avisos, mas eles estão em pausa aqui. Ative abaixo quando quiser.',
        },
        TITLE: 'Suas notificações',
      },
      PUSH: {
        DESCRIPTION: 'Inclui os lembretes do diário',
        TITLE: 'Receber no celular',
      },
    },
    SCREEN_TITLE: 'Ajustes de notificações',
  },
  REJECTED_PERMISSION_MODAL: {
    BODY: 'Para receber lembretes e mensagens, ative as notificações do Velmori nos ajustes do celular.',
    BUTTON: 'Abrir ajustes',
    TITLE: 'As notificações estão desativadas',
  },
};
