export const AdapterNames = {
  Sentry: 'Sentry',
  Crashlytics: 'Crashlytics',
  Console: 'Console',
} as const;

export type AdapterName = (typeof AdapterNames)[keyof typeof AdapterNames];
