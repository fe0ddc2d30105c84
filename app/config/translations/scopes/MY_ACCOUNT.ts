import { deleteAccountClauses } from 'app/config/translations/early/deleteAccountClauses';

export const MY_ACCOUNT = {
  DELETE_ACCOUNT: {
    BUTTON_LABEL: 'Excluir conta',
    DELETE_ACCOUNT_BUTTON_LABEL: 'Excluir minha conta',
    DELETE_ACCOUNT_MODAL: {
      DELETE_CANCEL: 'Manter minha conta',
      DELETE_CONFIRM: 'Excluir para sempre',
      SUBTITLE: 'Isso não pode ser desfeito. Para confirmar que é você, digite sua senha.',
      TITLE: 'Quer mesmo excluir sua conta?',
    },
    ...deleteAccountClauses,
    DELETED: 'Sua conta foi excluída. Cuide-se bem.',
    INFO_TITLE: 'Antes de excluir, saiba que:',
    SUBTITLE: 'Se algo não saiu como você esperava, queremos saber. ',
    TELL_US: 'Escreva para nós.',
    TITLE: 'Que pena ver você ir',
  },
  EMAIL_VALIDATION: {
    MODAL_CTA: {
      CONFIRM: 'Reenviar e-mail',
      CONFIRM_TITLE: 'Não encontrou a mensagem? Olhe no spam ou peça outra.',
      HELP: 'Pedir ajuda',
      SUBTITLE: 'Enviamos um link para o seu e-mail. Abra-o para proteger sua conta e poder agendar sessões.',
      TITLE: 'Confirme seu e-mail',
    },
    TOOLTIP_CONFIRMATION: {
      BODY: 'Tudo certo! Agora sua conta está mais protegida.',
      BUTTON: 'Continuar',
      TITLE: 'E-mail confirmado',
    },
  },
  FIELDS: {
    EMAIL: 'E-mail',
    PHONE: 'Celular',
    RECOVERY_EMAIL: 'Alterar e-mail de recuperação',
    RESET_PASSWORD: 'Alterar senha',
  },
  NAV_TITLE: 'Minha conta',
  SIGNED_OUT: 'Você saiu da conta. Se a senha mudou, entre com a nova.',
};
