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

declare module 'app/navigation/RouteParams' {
  interface RouteParams {
    /** All but `from` and `widget` go into the page's address. */
    [OrlinRoutes.DialogPage]: Record<string, string | number | boolean | undefined>;
    [OrlinRoutes.Waitlist]: Record<string, string | undefined>;
  }
}
