/** The route parameters that say where the user came from. They follow into analytics events and the next screen. */
export const DefaultKeysToTracker = ['from', 'widget'] as const;

export type TrackerKey = (typeof DefaultKeysToTracker)[number];
export type TrackerParams = Partial<Record<TrackerKey, string>>;
