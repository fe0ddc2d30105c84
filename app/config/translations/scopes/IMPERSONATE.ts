export const IMPERSONATE = {
  ACTIONS: {
    CAUTION: 'Cuidado: estas ações mudam a conta da pessoa e não podem ser desfeitas.',
    FAILURE: 'Não foi possível concluir a ação',
    SUCCESS: 'Ação concluída',
    TITLE: 'Ações',
    UNLINK_PHONE: {
      CONFIRMATION: 'O celular deixa de valer para entrar nesta conta e para recuperá-la.',
      DESCRIPTION: 'Libera o número para ser usado em outra conta.',
      LABEL: 'Desvincular celular',
    },
  },
  COMPLETE: 'Você entrou na conta',
  CONFIRM_TITLE: 'Quer mesmo continuar?',
  ERROR: 'Não foi possível entrar. {{error}}',
  PROFESSIONAL_NOT_ALLOWED: 'Esta conta é de profissional e não pode ser aberta neste app.',
  PROVIDE_ALL_INFO: 'O link precisa trazer seu e-mail, sua senha e o ID da conta.',
  TITLE: 'Acesso do suporte',
  USER_INFO: {
    EMAIL: 'E-mail',
    ID: 'ID',
    NAME: 'Nome',
    NONE: 'N/A',
    PHONE: 'Celular',
  },
  WAIT: 'Entrando na conta…',
};
