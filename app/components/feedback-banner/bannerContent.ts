import { I18n } from 'app/config/translations/I18n';
import { ERROR_FEEDBACK_CATEGORIES, type ErrorFeedbackCategory } from 'app/store/feedback/ERROR_FEEDBACK_CATEGORIES';

export interface BannerContent {
  type: 'success' | 'warning' | 'error';
  message: string;
  /** The feedback to clear when the banner closes. Without one the banner stands for as long as its cause. */
  source?: 'success' | 'error';
}

interface Feedback {
  successMessage?: string;
  errorMessage?: string;
  errorCategory?: ErrorFeedbackCategory;
  isReachable: boolean;
}

const { connectionError, notFoundError, unknownError } = ERROR_FEEDBACK_CATEGORIES;

const CATEGORY_TEXTS = {
  [connectionError]: 'ERROR_FEEDBACK.MESSAGES.CONNECTION',
  [notFoundError]: 'ERROR_FEEDBACK.MESSAGES.NOT_FOUND',
  [unknownError]: 'ERROR_FEEDBACK.MESSAGES.UNKNOWN',
} as const;

/** A success comes before an error, and an error before the lost connection. */
export function bannerContent(feedback: Feedback): BannerContent | undefined {
  const { successMessage, errorMessage, errorCategory, isReachable } = feedback;
  if (successMessage) return { type: 'success', message: successMessage, source: 'success' };
  if (errorMessage || errorCategory) {
    return {
      type: errorCategory === notFoundError ? 'warning' : 'error',
      message: errorMessage || I18n.t(CATEGORY_TEXTS[errorCategory ?? unknownError]),
      source: 'error',
    };
  }
  return isReachable ? undefined : { type: 'error', message: I18n.t(CATEGORY_TEXTS[connectionError]) };
}
