import {
  HttpRequestError,
  INCOMPLETE_REQUEST,
  INVALID_REFRESH_TOKEN,
  NOT_FOUND,
} from 'app/config/http-errors/legacy-http/HttpRequestError';
import { HttpRequestConnectionError } from 'app/config/http-errors/sdk/HttpRequestConnectionError';
import { HttpRequestError as SdkRequestError } from 'app/config/http-errors/sdk/HttpRequestError';
import { LoggerService } from 'app/config/logging/LoggerService';
import { serverTextOf } from 'app/services/serverTextOf';
import { sessionLoss } from 'app/services/session/sessionLoss';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { isAction, type Middleware } from 'redux';
import type { AppDispatch, AppThunk } from './AppThunk';
import { ERROR_FEEDBACK_CATEGORIES, type ErrorFeedbackCategory } from './feedback/ERROR_FEEDBACK_CATEGORIES';
import { displayError, displayErrorMessage } from './feedback/feedbackActionCreators';
import { errorFeedbackSelector } from './feedback/feedbackSelectors';
import { helpInSight } from './helpInSight';
import type { RootState } from './RootState';

interface ForcedSignOut {
  logOut: (onSuccess: () => void, onError: () => void) => AppThunk<unknown>;
  resetNavigation: () => void;
}

let forcedSignOut: ForcedSignOut | undefined;

/** The start-up registers both here, since the store must not import them. */
export function registerForcedSignOut(handlers: ForcedSignOut): void {
  forcedSignOut = handlers;
}

/**
 * Shows a banner for each action that has an `error` beside its payload, before the reducers see that action. After a
 * refused change the banner gives the server's reason; after a failed load, which nobody asked for, a general text.
 */
export const crashReportMiddleware: Middleware<object, RootState, AppDispatch> = ({ dispatch, getState }) => {
  function report(error: unknown, actionType: string) {
    const failure = error instanceof HttpRequestError ? error : undefined;
    const isLoad = failure?.method === 'GET';
    const reason = isLoad ? undefined : serverTextOf(failure);
    // After a refused change the app loads the data anew. If that fails too, the banner still shows the first reason.
    function display(category: ErrorFeedbackCategory) {
      if (!isLoad || !errorFeedbackSelector(getState()).message) dispatch(displayError(category, error));
    }

    if (failure?.type === INCOMPLETE_REQUEST || error instanceof HttpRequestConnectionError) {
      display(ERROR_FEEDBACK_CATEGORIES.connectionError);
    } else if (failure?.type === INVALID_REFRESH_TOKEN) {
      helpInSight.afterwards(() => {
        if (failure.sentAt >= VelmoriApiAdapter.userChangedAt) signOut();
      });
    } else if (!reason && (failure?.type === NOT_FOUND || (error instanceof SdkRequestError && error.status === 404))) {
      display(ERROR_FEEDBACK_CATEGORIES.notFoundError);
    } else {
      if (reason) dispatch(displayErrorMessage(reason));
      else display(ERROR_FEEDBACK_CATEGORIES.unknownError);
      LoggerService.error(error, { scope: 'crashReportMiddleware', actionType });
    }
  }

  function signOut() {
    if (!forcedSignOut)
      return LoggerService.error(new Error('The session was refused before a sign-out was registered.'));
    // Always the same function: however many requests are refused, a running sign-out calls it once.
    const { logOut, resetNavigation } = forcedSignOut;
    dispatch(logOut(resetNavigation, resetNavigation));
  }

  sessionLoss.answerWith((loss) => report(loss, 'sessionLoss'));

  return (next) => (action) => {
    if (!isAction(action)) return next(action);
    if ('error' in action && action.error) report(action.error, action.type);
    try {
      return next(action);
    } catch (error) {
      LoggerService.error(error, { scope: 'rootReducer', actionType: action.type });
      throw error;
    }
  };
};
