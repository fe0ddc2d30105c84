export interface SurveyConfig {
  /** Only "typeform" is ever shown. */
  type: string;
  title?: { type: 'TRANSLATION_KEY'; key: string } | { type: 'LITERAL'; value: string };
  url: string;
  /** Query parameters of the form's address, each with the path of its value in the store. */
  storeParameters?: Record<string, string> | null;
}
