export const TAB_BAR = {
  CHAT: 'Conversas',
  HOME: 'Início',
  ORLIN: 'Orlin',
  PROFILE: 'Perfil',
  SEARCH: 'Buscar',
};
