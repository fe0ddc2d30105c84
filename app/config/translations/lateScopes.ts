import { ACCOUNT_RECOVERY } from './scopes/ACCOUNT_RECOVERY';
import { ACTION_PLANS } from './scopes/ACTION_PLANS';
import { ADMIN_MANAGER } from './scopes/ADMIN_MANAGER';
import { AFTER_SESSION } from './scopes/AFTER_SESSION';
import { APP_UPDATE } from './scopes/APP_UPDATE';
import { BOOKMARKS } from './scopes/BOOKMARKS';
import { CARD_PROFESSIONAL } from './scopes/CARD_PROFESSIONAL';
import { CHAT } from './scopes/CHAT';
import { CHECKOUT } from './scopes/CHECKOUT';
import { CONTENT } from './scopes/CONTENT';
import { COORDINATED_CARE_JOURNEY } from './scopes/COORDINATED_CARE_JOURNEY';
import { DASHBOARD } from './scopes/DASHBOARD';
import { DATA_SESSION_INSIGHTS } from './scopes/DATA_SESSION_INSIGHTS';
import { DATA_SHARING } from './scopes/DATA_SHARING';
import { DEPENDENT_INVITATION } from './scopes/DEPENDENT_INVITATION';
import { GUIDED_JOURNEY_PREPARING_JOURNEY_SCREEN } from './scopes/GUIDED_JOURNEY_PREPARING_JOURNEY_SCREEN';
import { GUIDED_JOURNEY_START_JOURNEY_SCREEN } from './scopes/GUIDED_JOURNEY_START_JOURNEY_SCREEN';
import { GUIDED_JOURNEY_SURVEY_RESULT } from './scopes/GUIDED_JOURNEY_SURVEY_RESULT';
import { HELPDESK } from './scopes/HELPDESK';
import { IMPERSONATE } from './scopes/IMPERSONATE';
import { INITIAL_RECEPTION } from './scopes/INITIAL_RECEPTION';
import { INVITE_FRIENDS } from './scopes/INVITE_FRIENDS';
import { JOURNEY } from './scopes/JOURNEY';
import { LIBRARY } from './scopes/LIBRARY';
import { LOGIN_GATE } from './scopes/LOGIN_GATE';
import { MATCHMAKING } from './scopes/MATCHMAKING';
import { MEDICAL_REFERRAL } from './scopes/MEDICAL_REFERRAL';
import { MOOD_TRACKER } from './scopes/MOOD_TRACKER';
import { MOODTRACKER_DIARY } from './scopes/MOODTRACKER_DIARY';
import { MY_ACCOUNT } from './scopes/MY_ACCOUNT';
import { MY_BENEFITS } from './scopes/MY_BENEFITS';
import { MY_JOURNEY } from './scopes/MY_JOURNEY';
import { MY_JOURNEYS } from './scopes/MY_JOURNEYS';
import { MY_PROFILE } from './scopes/MY_PROFILE';
import { MY_SESSIONS } from './scopes/MY_SESSIONS';
import { NOTIFICATION } from './scopes/NOTIFICATION';
import { NOTIFICATION_FEED } from './scopes/NOTIFICATION_FEED';
import { NR1 } from './scopes/NR1';
import { OMVI } from './scopes/OMVI';
import { ONBOARDING } from './scopes/ONBOARDING';
import { ORLIN } from './scopes/ORLIN';
import { PELLIX_BOT } from './scopes/PELLIX_BOT';
import { POPULATION_MAPPING } from './scopes/POPULATION_MAPPING';
import { POST_JOURNEY_RATING } from './scopes/POST_JOURNEY_RATING';
import { POST_ONBOARDING } from './scopes/POST_ONBOARDING';
import { POST_SESSION_RATING } from './scopes/POST_SESSION_RATING';
import { PROFESSIONAL } from './scopes/PROFESSIONAL';
import { RECURRENCE } from './scopes/RECURRENCE';
import { RECURRING_SESSIONS } from './scopes/RECURRING_SESSIONS';
import { RESCHEDULE } from './scopes/RESCHEDULE';
import { RESCHEDULE_INVITATION } from './scopes/RESCHEDULE_INVITATION';
import { SEARCH } from './scopes/SEARCH';
import { SESSION } from './scopes/SESSION';
import { SLOTS } from './scopes/SLOTS';
import { SOS } from './scopes/SOS';
import { SOS_V1 } from './scopes/SOS_V1';
import { SURVEYS } from './scopes/SURVEYS';
import { TRIAGE } from './scopes/TRIAGE';
import { VIDEO_CONFERENCE } from './scopes/VIDEO_CONFERENCE';
import { WEB_PAGE } from './scopes/WEB_PAGE';
import { WIDGETS } from './scopes/WIDGETS';
import { translationTable } from './translationTable';

/** The texts of everything in the late part. They join the table when this file is loaded. */
export const lateScopes = {
  ACCOUNT_RECOVERY,
  ACTION_PLANS,
  ADMIN_MANAGER,
  AFTER_SESSION,
  APP_UPDATE,
  BOOKMARKS,
  CARD_PROFESSIONAL,
  CHAT,
  CHECKOUT,
  CONTENT,
  COORDINATED_CARE_JOURNEY,
  DASHBOARD,
  DATA_SESSION_INSIGHTS,
  DATA_SHARING,
  DEPENDENT_INVITATION,
  GUIDED_JOURNEY_PREPARING_JOURNEY_SCREEN,
  GUIDED_JOURNEY_START_JOURNEY_SCREEN,
  GUIDED_JOURNEY_SURVEY_RESULT,
  HELPDESK,
  IMPERSONATE,
  INITIAL_RECEPTION,
  INVITE_FRIENDS,
  JOURNEY,
  LIBRARY,
  LOGIN_GATE,
  MATCHMAKING,
  MEDICAL_REFERRAL,
  MOODTRACKER_DIARY,
  MOOD_TRACKER,
  MY_ACCOUNT,
  MY_BENEFITS,
  MY_JOURNEY,
  MY_JOURNEYS,
  MY_PROFILE,
  MY_SESSIONS,
  NOTIFICATION,
  NOTIFICATION_FEED,
  NR1,
  OMVI,
  ONBOARDING,
  ORLIN,
  PELLIX_BOT,
  POPULATION_MAPPING,
  POST_JOURNEY_RATING,
  POST_ONBOARDING,
  POST_SESSION_RATING,
  PROFESSIONAL,
  RECURRENCE,
  RECURRING_SESSIONS,
  RESCHEDULE,
  RESCHEDULE_INVITATION,
  SEARCH,
  SESSION,
  SLOTS,
  SOS,
  SOS_V1,
  SURVEYS,
  TRIAGE,
  VIDEO_CONFERENCE,
  WEB_PAGE,
  WIDGETS,
};

Object.assign(translationTable, lateScopes);
