export interface SurveyConfig {
  type: 'typeform';
  title: { type: 'TRANSLATION_KEY'; key: string };
  url: string;
  /** Query parameters of the form's address, each with the path of its value in the store. */
  storeParameters?: Record<string, string>;
}
