export const SESSION = {
  MOODTRACKER_MODAL: {
    BODY: 'Ainda dá tempo. Anotar o que você sente agora pode ajudar na conversa.',
    MOODTRACKER_BUTTON: 'Registrar emoção',
    SESSION_BUTTON: 'Ir para a sessão',
    TITLE: 'Como você está antes da sessão?',
  },
  RECEIPT: {
    BACK_BUTTON: 'Voltar',
    CONFIRM_INFO_TITLE: 'Confira seus dados',
    FORM: {
      ERRORS: {
        EMPTY: 'Preencha este campo.',
        INVALID: 'Este número não é válido. Confira os dígitos.',
        INVALID_NAME: 'Escreva seu {{fieldLabel}}, com sobrenome.',
      },
      FIELDS: {
        FISCAL_ID: 'CPF',
        NAME: 'Nome completo',
      },
    },
    MISSING_FIELDS: {
      ADDRESS: 'endereço',
      DISPLAY_NAME: 'nome',
      FISCAL_ID: 'CPF ou CNPJ',
      LICENSE: 'registro profissional',
      REGION: 'região do registro',
      SIGNATURE: 'assinatura',
      TYPE: 'profissão',
    },
    REQUEST_ERROR_DESCRIPTION: 'Confira a conexão e tente de novo em instantes.',
    REQUEST_ERROR_TITLE: 'Não conseguimos pedir o documento',
    REQUEST_INFO_DESCRIPTION: '{{displayName}} ainda precisa informar: {{missingFields}}. Você pode avisar pelo chat.',
    REQUEST_INFO_TITLE: 'Faltam alguns dados',
    REQUEST_SUCCESS_DESCRIPTION: {
      DECLARATION: 'A declaração chega ao seu e-mail em alguns minutos.',
      RECEIPT: 'O recibo chega ao seu e-mail em alguns minutos.',
    },
    REQUEST_SUCCESS_TITLE: 'Pedido feito',
    SAVE_BUTTON: 'Salvar e pedir',
    SEND_MESSAGE_BUTTON: 'Enviar mensagem',
  },
};
