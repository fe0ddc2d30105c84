export const DEEPLINK = {
  CLIPBOARD: {
    BODY: 'Texto copiado. Agora é só colar.',
    BODY_WITH_TITLE: 'Copiamos para você: {{title}}',
    FAILED: 'Não conseguimos copiar o texto. Tente de novo.',
  },
  COULD_NOT_BE_OPENED: 'Não é possível abrir este link por aqui.',
  FAILED_OPENING: 'Não conseguimos abrir o link. Tente de novo.',
  OPEN_ERROR: {
    BODY: 'Confira a conexão e se há um aplicativo para este tipo de link. Depois, tente de novo.',
    BUTTON: 'Entendi',
    TITLE: 'Não conseguimos abrir o link',
  },
};
