/*
 * Chooses the one or two buttons of the closing page, each with a translated label and the action
 * it stands for.
 */
import { I18n } from 'app/config/translations/I18n';
import { BadRatingTypes, OverallReactionTypes } from 'app/services/ratings/ratingAnswers';
import { type CompletedButtonAction, CompletedButtonActions } from 'app/services/ratings/ratingSteps';
import type { SessionRatingAnswers } from 'app/services/ratings/SessionRating';

const button = (key: string, action: CompletedButtonAction) => ({
  label: I18n.t(`POST_SESSION_RATING.THANKS_RATING.${key}`),
  action,
});

/** The buttons of the closing page, which depend on the person's answers. */
export function parseCompletedParams({ overall, ratingReason }: SessionRatingAnswers) {
  const { ScheduleSession, FindSpecialist, Orlin, Close } = CompletedButtonActions;
  // Checked before the overall reaction, so this reason leads to scheduling whatever that reaction
  // was.
  if (ratingReason === BadRatingTypes.TechnicalIssues) {
    return {
      primaryButton: button('SCHEDULE_NEXT_SESSION', ScheduleSession),
      secondaryButton: button('SEARCH_OTHER_SPECIALISTS', FindSpecialist),
    };
  }
  // A missing reaction is not bad either, so it also ends with the close button alone.
  if (overall !== OverallReactionTypes.Bad || ratingReason === BadRatingTypes.Other) {
    return { primaryButton: button('CLOSE', Close) };
  }
  // What is left is a bad session with another reason or with none: misbehavior, for example,
  // leads to `Orlin` and the search for a specialist.
  return {
    primaryButton: button('ORLIN_RECOMMENDED', Orlin),
    secondaryButton: button('FIND_SPECIALISTS', FindSpecialist),
  };
}
