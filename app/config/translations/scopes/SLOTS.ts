export const SLOTS = {
  ERROR_TITLE: null,
  NO_AVAILABILITY: null,
  DEPRECATED_AVAILABLE_NOW: null,
  AVAILABLE_NOW: null,
  SCHEDULE_SESSION: null,
  SEE_MORE_SCHEDULES: null,
  SELECT_TIME: null,
  NEXT_SLOT: {
    TEXT: null,
    TIME_FORMAT: null,
  },
};
