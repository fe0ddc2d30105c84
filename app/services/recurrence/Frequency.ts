/** The app writes frequencies in upper case, the server in lower case. */
export const Frequency = { WEEKLY: 'WEEKLY', BIWEEKLY: 'BIWEEKLY', MONTHLY: 'MONTHLY' } as const;
export type Frequency = keyof typeof Frequency;

export const DEFAULT_FREQUENCY = Frequency.WEEKLY;

/** Reads any letter case. Nothing for a frequency that the app does not know. */
export const toFrequency = (text?: string): Frequency | undefined =>
  Object.values(Frequency).find((frequency) => frequency === text?.toUpperCase());
