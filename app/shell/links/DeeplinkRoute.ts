/** Where a link leads: a screen, or a navigator with the screen to show in it. */
export interface DeeplinkRoute {
  name: string;
  params?: Record<string, unknown>;
  child?: DeeplinkRoute;
}
