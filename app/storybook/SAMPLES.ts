import { Environment } from 'app/config/environment/Environment';
import { serviceAddress } from 'app/platform/serviceAddress';

/** Pictures and pages for the stories, from the web site of the build. */
export const SAMPLES = {
  landscape: (number: 1 | 2 | 3 | 4) => `${Environment.APP_URL_WEB}/static/covers/landscape/${29 + number}.svg`,
  portrait: (number: 1 | 2) => `${Environment.APP_URL_WEB}/static/covers/portrait/${29 + number}.svg`,
  person: `${serviceAddress}/portraits/101.svg`,
  site: Environment.APP_URL_WEB,
  form: `${Environment.SURVEY_FORMS_URL}/three-good-things`,
  page: Environment.HELP_CENTER_URL,
};

export const LOREM =
  'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna aliqua. Ut enim ad minim veniam, quis nostrud exercitation ullamco laboris nisi ut aliquip ex ea commodo consequat. Duis aute irure dolor in reprehenderit in voluptate velit esse cillum dolore eu fugiat nulla pariatur. Excepteur sint occaecat cupidatat non proident, sunt in culpa qui officia deserunt mollit anim id est laborum.';
