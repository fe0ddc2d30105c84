export const DEPENDENT_INVITATION = {
  FAILURE: {
    WRONG_DATA: null,
  },
  NAV_TITLE: null,
  REGISTER: {
    BENEFITS_INCLUDED: null,
    BENEFITS_TITLE: null,
    CONTENT_TITLE: null,
    FORM_LABELS: {
      EMAIL: null,
      NAME: null,
      PHONE: null,
      PLAN: null,
      RELATIONSHIP_TITLE: null,
      SELECT_PLACEHOLDER: null,
      SUBMIT: null,
    },
  },
  SUCCESS: {
    ADD_NEW_DEPENDENT: null,
    BACK_TO_HOME: null,
    SUBTITLE: null,
    TITLE: null,
  },
  VALIDATION: {
    INCOMPLETE_ERROR_MESSAGES: null,
    SEARCH_INPUT_PLACEHOLDER: null,
  },
};
