export const AppReviewCountersKeys = { MoodTracker: 'moodtracker', Content: 'content', Session: 'session' } as const;

export type AppReviewCounterKey = (typeof AppReviewCountersKeys)[keyof typeof AppReviewCountersKeys];
