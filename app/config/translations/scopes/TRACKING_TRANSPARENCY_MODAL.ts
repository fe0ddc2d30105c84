export const TRACKING_TRANSPARENCY_MODAL = {
  BODY: 'A seguir, o celular vai perguntar se você permite o rastreamento. Ele nos ajuda a medir nossos anúncios. O app funciona do mesmo jeito com qualquer resposta.',
  BUTTON: 'Continuar',
  PRIVACY_BUTTON: 'Ler a política de privacidade',
  TITLE: 'Você decide sobre os seus dados',
};
