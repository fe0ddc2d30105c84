export const AUTH = {
  NAV_TITLE: null,
  FORM_FIELDS: {
    NAME: null,
    EMAIL: null,
    PASSWORD: null,
    INVITE: null,
  },
  TERMS: {
    YOU_AGREE_TEXT: null,
    TERMS_OF_USE: null,
    AND: null,
    PRIVACY_POLICY: null,
    PRIVACY_POLICY_URL: null,
    TERMS_URL: null,
  },
  SIGNUP: {
    TITLE: null,
    SUBTITLE: null,
    SIGNUP_INVITE: null,
    SUBMIT_BTN: null,
    PROFESSIONAL: {
      INVITE: null,
      INVITE_CTA: null,
    },
    ADD_INVITE_CODE: null,
    CLEAR_INVITE_CODE: null,
  },
  LOGIN: {
    TITLE: null,
    SUBTITLE: null,
    FORGOT_PASSWORD: null,
    SUBMIT_INVITE: null,
    SUBMIT_BTN: null,
    SUBMIT_BTN2: null,
  },
  INVITE: {
    SIGNUP_SUBMIT_BTN: null,
    LOGIN_SUBMIT_BTN: null,
    CONTINUE_SUBMIT_BTN: null,
    B2C: {
      PROFESSIONAL: {
        CALLOUT: null,
      },
      USER: {
        CALLOUT: null,
        SUB_CALLOUT: null,
      },
    },
    B2B: {
      CALLOUT: null,
    },
  },
  PROTECTED_ROUTES: {
    ALERT_LOGIN_FAILS: {
      TITLE: null,
      BODY: null,
    },
  },
};
