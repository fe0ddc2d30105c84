export const SHELL = {
  ALERT: { ACKNOWLEDGE: 'Entendi', OVERLAY: 'Fundo Fechar' },
  CLOSE: 'Fechar',
  STARTING: 'Abrindo o Velmori',
};
