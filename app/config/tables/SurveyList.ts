import { Environment } from 'app/config/environment/Environment';
import { createSurveyList } from './createSurveyList';

export const SurveyList = createSurveyList(Environment.SURVEY_FORMS_URL);
