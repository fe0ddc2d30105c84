/** Android's own numbers. */
export const NotificationChannelImportance = {
  Unspecified: -1000,
  None: 0,
  Min: 1,
  Low: 2,
  Default: 3,
  High: 4,
  Max: 5,
} as const;
