/** By route name: the link pattern that opens it, or the screens of the navigator that it holds. */
export interface DeeplinkOptions {
  screens: Record<string, string | DeeplinkOptions>;
}
