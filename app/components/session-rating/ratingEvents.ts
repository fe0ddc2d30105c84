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

/** Asks for the rating sheet, and says whether the stored rating will do for it. */
export const asyncOpenPostSessionRating =
  (sessionId?: Identifier, options?: PostSessionRatingRequest): AppThunk =>
  (_dispatch, getState) => {
    const stored = postSessionRatingSelector(getState()).data;
    // As texts: a call knows its session by the name of the room.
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
