export const RatingColors = {
  bad: '#FF5C60',
  good: '#1CA44E',
  great: '#6732D1',
  failure: '#C8191E',
  /** For the values 1 to 10, from red to green. */
  scale: ['#FE6E65', '#FF7D54', '#FF9B45', '#F6A016', '#FBBD08', '#E6CF0B', '#C2D01A', '#A1D228', '#7FD337', '#83DD35'],
  scalePressedBorder: '#337cc4',
} as const;
