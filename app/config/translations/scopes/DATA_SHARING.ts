export const DATA_SHARING = {
  DATA_SHARING_BY_PROFESSIONAL_SCREEN_TITLE: 'Compartilhar registros',
  FAQ: {
    BUTTON: 'Entenda como funciona',
    DESCRIPTION: 'Você decide quais registros cada profissional pode ver, e pode mudar de ideia quando quiser.',
    WEBVIEW_NAV_BAR: 'Como funciona',
  },
  GIVE_GENERAL_PERMISSION: 'Compartilhar meus registros',
  LAST_SESSION: 'Última sessão em {{sessionDate}}',
  NEXT_SESSION: 'Próxima sessão em {{sessionDate}}',
  PROFESSIONAL_NULL_PERMISSION: 'Quer compartilhar seus registros com {{professionalName}}?',
  PROFESSIONAL_WITHOUT_PERMISSION: '{{professionalName}} não vê seus registros',
  PROFESSIONAL_WITH_PERMISSION: '{{professionalName}} pode ver seus registros',
  SAVE_FAILED: 'Sua mudança não foi salva, e o compartilhamento continua como estava. Tente de novo.',
  SAVE_FAILED_TITLE: 'Não conseguimos salvar',
  UNNAMED_PROFESSIONAL: 'Especialista',
};
