export const TAB_BAR = {
  CHAT: 'Conversas',
  HOME: 'Início',
  ORLIN: 'Orlin',
  PROFILE: 'Perfil',
  SEARCH: 'Buscar',
  WITH_UNREAD_MESSAGES: '{{label}}, com mensagens não lidas',
};
