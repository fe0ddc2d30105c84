import { Environment } from 'app/config/environment/Environment';

/** Keys that the service holds and no feature reads. */
export const unreadDefaults = {
  INIT_ROOT_NAVIGATOR: 'APP_NAVIGATOR',
  INIT_APP_NAVIGATOR: 'mainNav',
  INIT_AUTHENTICATION_NAVIGATOR: 'register',
  INIT_MainNav: 'concierge',
  TIPS_FLOW_ID: 1,
  CONCIERGE_FLOW_ID: 2,
  SHOW_PHONE_INPUT_IN_SIGNUP: true,
  SHOW_MY_GUIDE_IN_PROFESSIONAL_DETAILS: true,
  // biome-ignore lint/plugin: the colour is the service's value, and this folder must not import the palette.
  SUCCESS_BUTTON_COLOR: '#7655E9',
  SUCCESS_BUTTON_LABEL: 'Avaliar o Velmori',
  SHOW_SUCCESS_BUTTON: true,
  INVITE_URL: `${Environment.APP_URL_WEB}/invite`,
  TRACKER_ITEM_VISIBILITY_THRESHOLD: 70,
  SKIP_PROFESSIONAL_SEARCH_SCREEN: false,
  HOME_SCREEN_TEST: '',
  MOODTRACKER_WIDGET_TEST: '',
  SHOW_FIRST_CHECKOUT_TYPEFORM: false,
  BEFORE_SESSION_REDIRECT_URL_TEST: 'dashboard',
  WELCOME_FLOW_CONCIERGE_TRIAGE_SKIP: true,
  FEATURE_TOGGLE_SURVEYS: false,
  TRIAGE_ALERT_FLOW_RETRY_DAYS: 5,
  MOODTRACKER_POPUP_DIARY_SKIP_AB: false,
  WELCOME_HOME_B2B_TEST_AB: '',
  ORLIN_HEADER_TEXT: 'Oi, sou Orlin',
  CROSS_UTILIZATION_RECOMMENDATION_BANNER_SLUGS: ['cross-utilization-recommendation'],
};
