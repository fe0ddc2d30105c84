import { Environment } from 'app/config/environment/Environment';

export const MY_PROFILE = {
  BOOKMARKS: null,
  COMPLETE_PROFILE: {
    ALERTS: {
      ALREADY_FINISHED: 'Seu perfil já está completo.',
      FINISHED: 'Pronto, seu perfil está completo.',
      NOT_LOGGED_IN: 'Entre na sua conta para completar o perfil.',
      PARTIAL_FINISHED: 'Tudo bem, você pode completar seu perfil depois.',
    },
    MODAL_CTA: {
      BODY: 'Faltam só alguns dados. Leva menos de um minuto.',
      LATER_BTN: 'Lembrar depois',
      PRIMARY_BTN: 'Completar perfil',
      TITLE: 'Complete seu perfil',
    },
  },
  DEPENDENT_INVITATION: null,
  HELP: 'Ajuda',
  INVITE_FRIENDS: null,
  LEAVE: null,
  MY_ACCOUNT: null,
  MY_BENEFITS: null,
  MY_DIARY: null,
  MY_PLANS: null,
  MY_SESSIONS: null,
  NEW_SEAL: null,
  ORLIN: null,
  PRIVACY_POLICE: null,
  PRIVACY_POLICE_URL: Environment.PRIVACY_POLICY_URL,
  RATE_VELMORI: null,
  SUPPORT_EMAIL_WITH_SUBJECT: `${Environment.SUPPORT_EMAIL}?subject={{subject}}`,
  SUPPORT_SUBJECT: null,
  TERMS_OF_USE: null,
  TERMS_URL: Environment.TERMS_URL,
};
