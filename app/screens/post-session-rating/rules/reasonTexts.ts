/*
 * Builds the translated texts for the step that asks for a reason, with the overall reaction as
 * part of each translation key.
 */
import { I18n } from 'app/config/translations/I18n';
import {
  FirstSessionBadRatingTypes,
  GoodRatingTypes,
  NextSessionBadRatingTypes,
  type OverallReaction,
  OverallReactionTypes,
  type RatingReason,
} from 'app/services/ratings/ratingAnswers';

/**
 * Turns "bad-match" into "BAD_MATCH", the form used in the keys.
 */
export const getTranslationKey = (value: string) => value.replaceAll('-', '_').toUpperCase();

export function getTranslationReasonsList(overall?: OverallReaction | null, isFirstSession?: boolean) {
  if (!overall) return [];
  // An absent flag counts as a later session. The choice has an effect only for a bad reaction.
  const badReasons = isFirstSession ? FirstSessionBadRatingTypes : NextSessionBadRatingTypes;
  const reasons: RatingReason[] = Object.values(overall === OverallReactionTypes.Bad ? badReasons : GoodRatingTypes);
  return reasons.map((value) => ({
    value,
    label: I18n.t(`POST_SESSION_RATING.${overall.toUpperCase()}_REASON.${getTranslationKey(value)}`),
  }));
}

export function getExperienceReasonTexts(overall?: OverallReaction | null): { title?: string; buttonText?: string } {
  // An empty object, not undefined, so the caller can destructure it before there is a reaction.
  if (!overall) return {};
  return {
    title: I18n.t(`POST_SESSION_RATING.${overall.toUpperCase()}_QUESTION`),
    buttonText: I18n.t(overall === OverallReactionTypes.Bad ? 'UTILS.SEND' : 'UTILS.CONTINUE'),
  };
}
