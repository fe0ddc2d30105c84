export interface SupportPageConfig {
  title?: string;
  /** The address of the support chat's page. */
  baseUrl?: string;
  themeColor?: 'light' | 'dark';
}
