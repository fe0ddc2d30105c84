export const VIDEO_CONFERENCE = {
  LOADING: null,
};
