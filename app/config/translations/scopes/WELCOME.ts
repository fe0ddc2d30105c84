import { Environment } from 'app/config/environment/Environment';

export const WELCOME = {
  B2B_ACTIVATION: {
    ACTIVATION_CODE: {
      LABEL: null,
      PLACEHOLDER_INPUT: null,
      TITLE: null,
    },
    MESSAGE_INPUT: null,
    TOAST_BODY_MESSAGE: null,
    VALIDATION_CODE: {
      LABEL: null,
    },
  },
  FISCAL: {
    ACTION_AFTER_DUPLICATE_FISCAL_ID_ERROR: {
      CREATE_NEW_ACCOUNT: null,
      CREATE_NEW_ACCOUNT_POINTS: {
        TEXT_1: null,
        TEXT_2: null,
      },
      NOT_HAVE_ACCESS: null,
      OR: null,
      RETRIEVE_ACCOUNT: null,
      RETRIEVE_ACCOUNT_HELPER: null,
    },
    DUPLICATE_FEEDBACK: {
      BUTTON: null,
      DESCRIPTION: null,
      TITLE: null,
    },
    FISCAL_ID: {
      SUBTITLE: null,
      TITLE: null,
    },
    FOREIGN_FISCAL_ID: {
      SUBTITLE: null,
      TITLE: null,
    },
    FORM_FIELDS: {
      COUNTRY: null,
      CPF: null,
      FOREIGN: null,
      FOREIGN_ID: null,
      NATIONALITY: null,
      SEARCH_INPUT_COUNTRY: null,
    },
  },
  HOME: {
    BENEFIT_ACTIVATION: null,
    CREATE_ACCOUNT: null,
    LOGIN: null,
    SLIDER: {
      SUBTITLE_1: null,
      SUBTITLE_2: null,
      SUBTITLE_3: null,
      TITLE_1: null,
      TITLE_2: null,
      TITLE_3: null,
    },
    SUBTITLE: null,
    TERMS: {
      AND: null,
      PRIVACY_POLICY: null,
      PRIVACY_POLICY_URL: Environment.PRIVACY_POLICY_URL,
      TERMS_AND_SERVICES: null,
      TERMS_OF_USE: null,
      TERMS_URL: Environment.TERMS_URL,
      YOUR_COMPANY: null,
      YOU_AGREE_TEXT: null,
    },
    TITLE: null,
  },
  NEXT: null,
  PERSONAL_DATA: {
    BIRTHDATE: {
      SUBTITLE: null,
      TITLE: null,
    },
    GENDER: {
      CISGENDER_MAN: null,
      CISGENDER_WOMAN: null,
      FLUID_GENDER: null,
      NON_BINARY: null,
      OTHERS: null,
      PREFER_NOT_INFORM: null,
      SUBTITLE: null,
      TITLE: null,
      TRANS_MAN: null,
      TRANS_WOMAN: null,
    },
  },
  PHONE: {
    PHONE: {
      COMPLEMENT: null,
      INCOMPLETE_ERROR_MESSAGES: null,
      INPUT_MESSAGE: null,
      INPUT_NAME: null,
      SEARCH_INPUT_PLACEHOLDER: null,
      SUBTITLE: null,
      TITLE: null,
    },
    PHONE_CODE: {
      RESEND_BTN: null,
      SUBTITLE: null,
      SUBTITLE_PHONE: null,
      TITLE: null,
    },
  },
  PRIVACY_TERMS_POLICY: null,
  READ_AND_AGREE: null,
  REASONS_PROFESSIONAL: {
    REASONS: {
      ANOTHER_OPTION: null,
      NOT_SURE: null,
      SUBTITLE: null,
      TITLE: null,
    },
  },
  SIGNUP: {
    EMAIL: {
      SUBTITLE: null,
      TITLE: null,
    },
    ERRORS: {
      UPDATE_PROFILE: null,
    },
    FORM_FIELDS: {
      NAME: null,
    },
    NAME: {
      SUBTITLE: null,
      TITLE: null,
    },
    PASSWORD: {
      SUBTITLE: null,
      TITLE: null,
    },
  },
  TERMS_TITLE: null,
};
