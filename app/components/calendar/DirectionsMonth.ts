/**
 * The two ways to turn the calendar, as values and type.
 */
export const DirectionsMonth = { Forward: 'forward', Backward: 'backward' } as const;

export type DirectionsMonth = (typeof DirectionsMonth)[keyof typeof DirectionsMonth];
