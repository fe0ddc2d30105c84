export const OrlinRoutes = {
  Root: 'ORLIN_ROOT',
  DialogPage: 'ORLIN_PAGE',
  Waitlist: 'ORLIN_WAITLIST',
} as const;

/** What the assistant's page can be opened about. */
export const OrlinIntentsEnum = {
  POST_SESSION_RATING: 'RecProPosSes',
  SUPPORT_PAGE: 'ajuda',
} as const;
