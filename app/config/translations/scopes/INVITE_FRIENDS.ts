export const INVITE_FRIENDS = {
  COPIED: 'Copiado!',
  COPY_CODE: 'Copiar o código {{code}}',
  TITLE: '{{displayName}} lhe ofereceu R$ 50,00 no Velmori',
  MESSAGE: '{{displayName}} lhe ofereceu R$ 50,00 no Velmori \n{{url}}',
};
