export const INVITE_FRIENDS = {
  TITLE: '{{displayName}} lhe ofereceu R$ 50,00 no Velmori',
  MESSAGE: '{{displayName}} lhe ofereceu R$ 50,00 no Velmori \n{{url}}',
};
