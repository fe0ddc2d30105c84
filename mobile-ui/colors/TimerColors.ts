/** For the checkout's card that counts down how long the chosen time stays reserved. */
export const TimerColors = {
  Background: { POSITIVE: '#DDF3E5', WARNING: '#FFF9E8', NEGATIVE: '#FFE8E8', LOADING: '#FFFFFF', NO_DATA: '#EEE6FC' },
  CalmClock: '#000',
  UrgentClock: '#FF2026',
};
