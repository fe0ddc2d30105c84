/*
 * Defines the tracking events of the rating sheet, together with a set of fixed parameter values.
 */
import { eventsOf } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

/**
 * `as const` keeps each value as a literal type, so code that asks for one of them rejects a
 * misspelt string.
 */
export const POST_SESSION_RATING_MODAL_PARAMS = {
  FIRST_SESSION: 'first_session',
  OTHER_SESSION: 'other_session',
  BOOK_SESSION: 'book_session',
  SEARCH_PROFESSIONAL: 'search_professional',
  RECURRING_SCHEDULE: 'recurring_schedule',
  RECURRING_CUSTOM_SCHEDULE: 'recurring_custom_schedule',
  ORLIN: 'orlin',
} as const;

/**
 * The scope and subscope are fixed once here, so the events below differ only in item and
 * interaction.
 */
const rating = eventsOf(SCOPE_TYPE.PostSession, SUBSCOPE_TYPE.Rating);

export const PostSessionRatingAT = {
  ModalSeen: rating(ITEM_TYPE.Modal, INTERACTION_TYPE.Seen),
  RedirectTo: rating(ITEM_TYPE.Button, INTERACTION_TYPE.Click),
  rateLaterClick: rating(ITEM_TYPE.Public, INTERACTION_TYPE.RateLater),
};
