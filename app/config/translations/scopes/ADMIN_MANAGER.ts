/** An internal tool. */
export const ADMIN_MANAGER = {
  TITLE: 'Admin Manager',
  IDENTITY: {
    GREETING: 'Olá {{name}}',
    REQUEST: 'Por favor, confirme sua identidade',
    PASSWORD: 'Senha',
    PASSWORD_PLACEHOLDER: 'informe sua senha',
    CONFIRM: 'Confirmar',
  },
  DASHBOARD: {
    ENTRY: 'Gerenciar dashboard',
    TITLE: 'Dashboard Management',
    CREATED_BY: 'Criado por: ',
    EMPTY_TITLE: 'Nenhum rascunho encontrado',
    EMPTY_MESSAGE: 'Não foi possível encontrar nenhum rascunho. Tente recarregar',
    USE_PUBLISHED: 'Usar versão publicada',
  },
};
