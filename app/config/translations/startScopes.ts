import { dashboardHeaderTexts } from './early/dashboardHeaderTexts';
import { ACTION_FEEDBACK } from './scopes/ACTION_FEEDBACK';
import { AUTH } from './scopes/AUTH';
import { CALENDAR } from './scopes/CALENDAR';
import { DATES } from './scopes/DATES';
import { DATES_FORMAT } from './scopes/DATES_FORMAT';
import { DEEPLINK } from './scopes/DEEPLINK';
import { EMPTY_STATE } from './scopes/EMPTY_STATE';
import { ERROR_FEEDBACK } from './scopes/ERROR_FEEDBACK';
import { ERROR_MODAL } from './scopes/ERROR_MODAL';
import { ERROR_STATE } from './scopes/ERROR_STATE';
import { ERRORS } from './scopes/ERRORS';
import { MOBILE_UI } from './scopes/MOBILE_UI';
import { SHELL } from './scopes/SHELL';
import { SUBSCRIPTIONS } from './scopes/SUBSCRIPTIONS';
import { TAB_BAR } from './scopes/TAB_BAR';
import { TRACKING_TRANSPARENCY_MODAL } from './scopes/TRACKING_TRANSPARENCY_MODAL';
import { UTILS } from './scopes/UTILS';
import { VERSION_REQUIREMENT } from './scopes/VERSION_REQUIREMENT';
import { WELCOME } from './scopes/WELCOME';

/** The texts that can be needed before the late part has come. Each one here is paid for at every start. */
export const startScopes = {
  ACTION_FEEDBACK,
  AUTH,
  CALENDAR,
  DASHBOARD: { HEADER: dashboardHeaderTexts },
  DATES,
  DATES_FORMAT,
  DEEPLINK,
  EMPTY_STATE,
  ERRORS,
  ERROR_FEEDBACK,
  ERROR_MODAL,
  ERROR_STATE,
  MOBILE_UI,
  SHELL,
  SUBSCRIPTIONS,
  TAB_BAR,
  TRACKING_TRANSPARENCY_MODAL,
  UTILS,
  VERSION_REQUIREMENT,
  WELCOME,
};
