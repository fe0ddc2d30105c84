/** Of the three answers to how a journey was. */
export const JourneyRatingColors = { bad: '#FF5C60', good: '#1CA44E', great: '#6732D1' } as const;
