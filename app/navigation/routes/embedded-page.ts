export const EMBEDDED_PAGE = 'EMBEDDED_PAGE';

declare module 'app/navigation/RouteParams' {
  interface RouteParams {
    [EMBEDDED_PAGE]: {
      url?: string;
      title?: string;
      themeColor?: 'light' | 'dark';
      /** Only pages of the service's own sites ever get the token. */
      withToken?: boolean;
      from?: string;
      widget?: string;
    };
  }
}
