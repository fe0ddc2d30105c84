export const DEEPLINK = {
  CLIPBOARD: {
    BODY: 'Copiado',
    BODY_WITH_TITLE: 'Você copiou: {{title}}',
  },
  COULD_NOT_BE_OPENED: 'Este celular não consegue abrir esse link.',
  FAILED_OPENING: 'Não conseguimos abrir o link. Tente de novo.',
  OPEN_ERROR: {
    BODY: 'Ele pode ter mudado ou não estar mais disponível. Tente de novo mais tarde.',
    BUTTON: 'Entendi',
    TITLE: 'Não conseguimos abrir o link',
  },
};
