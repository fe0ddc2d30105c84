import { is } from 'app/store/persistence/is';
import type { SlicePersistence } from 'app/store/persistence/SlicePersistence';
import type { AppReviewState } from './appReviewReducer';

export const appReviewPersistence: SlicePersistence<AppReviewState> = {
  key: 'appreview',
  version: 1,
  fits: is.partial({
    displayed: is.boolean,
    lastShowing: is.optional(is.text),
    shouldRequestReview: is.boolean,
    totalRequestsReview: is.number,
    // Older versions stored null for a profile without figures.
    counters: is.mapOf(is.optional(is.number)),
  }),
};
