export const RESCHEDULE_INVITATION = {
  CONTENT: {
    ALERT: {
      NEW_DATE_FORMAT: null,
      SUBTITLE: null,
      TITLE: null,
    },
    DATE_FORMAT: null,
    SELECT_NEW_DATE: null,
    SUBTITLE: null,
    TITLE: null,
  },
  FAILURE: {
    BODY: null,
    TITLE: null,
  },
};
