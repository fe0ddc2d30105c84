import { EventEmitterInstance } from 'app/navigation/events/EventEmitterInstance';
import { NavigationEvents, type PostSessionRatingRequest } from 'app/navigation/events/NavigationEvents';
import type { Identifier } from 'app/services/Identifier';
import type { AppThunk } from 'app/store/AppThunk';
import { postSessionRatingSelector } from 'app/store/post-session-rating/postSessionRatingSelector';

export function prepareOpenRatingAlert(request: PostSessionRatingRequest = {}): void {
  EventEmitterInstance.emit(NavigationEvents.PostSessionRating, request);
}

export function emitCompleteSessionRating(): void {
  EventEmitterInstance.emit(NavigationEvents.CompleteSessionRating, {});
}

/** Asks for the rating sheet, and tells whether it can use the rating that the store holds. */
export const asyncOpenPostSessionRating =
  (sessionId?: Identifier, options?: PostSessionRatingRequest): AppThunk =>
  (_dispatch, getState) => {
    const stored = postSessionRatingSelector(getState()).data;
    // Compared as texts, since a call takes the session's id from the name of its room.
    const isStored = Boolean(sessionId) && String(stored?.sessionId) === String(sessionId);
    prepareOpenRatingAlert({
      sessionId,
      notFetchingData: isStored && stored?.canRateSessionAfter15Minutes === true,
      completed: stored?.completed,
      rated: stored?.rated,
      canShowRatingAlert: stored?.canRateSessionAfter15Minutes,
      ...options,
    });
  };
