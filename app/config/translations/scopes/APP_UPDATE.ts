export const APP_UPDATE = {
  TITLE: 'Tem versão nova',
  MESSAGE: 'Atualize o Velmori para receber as últimas melhorias.',
  BUTTON_UPDATE: 'Atualizar agora',
};
