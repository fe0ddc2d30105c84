import type { SurveyConfig } from 'app/config/tables/SurveyConfig';
import { findText } from 'app/config/translations/findText';

/** `undefined` when the survey has no title, or names a text that the app lacks. */
export function surveyTitleOf(survey?: SurveyConfig): string | undefined {
  const title = survey?.title;
  return title?.type === 'TRANSLATION_KEY' ? findText(title.key) : title?.value;
}
