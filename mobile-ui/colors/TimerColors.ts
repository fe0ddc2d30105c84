/** Of the card that counts a held time down. */
export const TimerColors = {
  Background: { POSITIVE: '#DDF3E5', WARNING: '#FFF9E8', NEGATIVE: '#FFE8E8', LOADING: '#FFFFFF', NO_DATA: '#EEE6FC' },
  CalmClock: '#000',
  UrgentClock: '#FF2026',
};
