import type { MoodRecommendation } from 'app/store/mood-tracker-diary/MoodRecommendation';

/** The longest text that a parameter of an event may hold. */
const MAX_PARAMETER_LENGTH = 100;

type Choice = Pick<MoodRecommendation, 'emotion' | 'reasons' | 'reasonsGroup' | 'variant'>;

/** What the events of a save and of its recommendation tell. */
export function moodPayload({ emotion, reasons, reasonsGroup, variant }: Choice) {
  return {
    moodGroupId: emotion.id,
    moodId: emotion.taxonomyId,
    reasonsGroup,
    reasons: reasons.slice(0, MAX_PARAMETER_LENGTH),
    variant,
  };
}
