import {
  JourneyDifficultyReason,
  JourneyHighlightPoint,
  JourneyStepClarity,
} from 'app/services/journey-rating/JourneyRating';
import { ScreeningJourneyType } from 'app/services/journeys/ScreeningJourneyType';
import { BadRatingTypes, GoodRatingTypes } from 'app/services/ratings/ratingAnswers';
import { findText } from './findText';
import './lateScopes';

// The compiler checks every key that it can read. Those below are put together from a server's values at run time.
test.each<[pattern: string, values: Record<string, string>]>([
  ['POST_SESSION_RATING.BAD_REASON.*', BadRatingTypes],
  ['POST_SESSION_RATING.GOOD_REASON.*', GoodRatingTypes],
  ['POST_SESSION_RATING.GREAT_REASON.*', GoodRatingTypes],
  ['POST_SESSION_RATING.THANKS_RATING.REASON_HELPER.*', { ...BadRatingTypes, ...GoodRatingTypes }],
  ['POST_JOURNEY_RATING.BAD_ANSWER.REFLECTION.OPTIONS.*', JourneyDifficultyReason],
  ['POST_JOURNEY_RATING.GOOD_ANSWER.REFLECTION.OPTIONS.*', JourneyHighlightPoint],
  ['POST_JOURNEY_RATING.GREAT_ANSWER.REFLECTION.OPTIONS.*', JourneyHighlightPoint],
  ['POST_JOURNEY_RATING.BAD_ANSWER.COMPLETE_CLARITY.OPTIONS.*', JourneyStepClarity],
  ['POST_JOURNEY_RATING.GOOD_ANSWER.COMPLETE_CLARITY.OPTIONS.*', JourneyStepClarity],
  ['POST_JOURNEY_RATING.GREAT_ANSWER.COMPLETE_CLARITY.OPTIONS.*', JourneyStepClarity],
  ['GUIDED_JOURNEY_SURVEY_RESULT.*.GUIDED_JOURNEY_RESULT_TITLE_LABEL', ScreeningJourneyType],
  ['GUIDED_JOURNEY_SURVEY_RESULT.*.GUIDED_JOURNEY_RESULT_TEXT_LABEL', ScreeningJourneyType],
])('%s has wording for every value', (pattern, values) => {
  const keys = Object.values(values).map((value) => pattern.replace('*', value.replaceAll('-', '_').toUpperCase()));
  expect(keys.filter((key) => !findText(key))).toEqual([]);
});
