import { createSurveyList } from 'app/config/tables/createSurveyList';
import { OWN_ADDRESS } from 'local-service/http/OWN_ADDRESS';
import { MOOD_PRESET_COMPLAINTS } from './moodTaxonomy';

const ON = { defaultValue: true };

/** All built-in surveys, since a remote map replaces them all, and one more: the rating of a care journey's content. */
function seedSurveys() {
  const forms = `${OWN_ADDRESS}/web/forms`;
  const builtIn = createSurveyList(forms);
  const url = `${forms}/journey-care-rate-dimension`;
  return {
    ...builtIn,
    'journey-care-rate-dimension': { ...builtIn['journey-rate-dimension'], url, storeParameters: undefined },
  };
}

/** Switches on what the app's built-in defaults leave off, so that the demonstration shows all of it. */
export function seedRemoteConfig(): Record<string, string> {
  const flags = {
    'profile.menu-items.invite-friends': ON,
    'profile.menu-items.my-plans': ON,
    'profile.menu-items.omvi-survey': ON,
  };
  return {
    APPOINTMENT_WIDGET_TEST_AB: 'matchmaking',
    COMPLETE_PROFILE_CTA_ENABLED: 'true',
    MOODTRACKER_PRESET_COMPLAINTS: JSON.stringify(MOOD_PRESET_COMPLAINTS),
    SURVEYS_V2: JSON.stringify(seedSurveys()),
    FEATURE_FLAGS: JSON.stringify({ 'v1.2': { flags } }),
  };
}
