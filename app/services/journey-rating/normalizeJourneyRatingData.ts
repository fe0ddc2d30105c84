import type { Identifier } from 'app/services/Identifier';
import { JourneyOverallReaction, type JourneyRatingAnswers } from './JourneyRating';

interface Rating {
  data: JourneyRatingAnswers & { userId?: Identifier };
  journeyId: string;
  journeyType: string;
}

export type JourneyRatingRequest = ReturnType<typeof normalizeJourneyRatingData>;

/** The server keeps the answers about a bad journey under other names than those about a good one. */
export function normalizeJourneyRatingData({ data, journeyId, journeyType }: Rating) {
  const { userId, overall, reflection, otherDifficulty, completeClarity, supportiveSharing } = data;
  const answers =
    overall === JourneyOverallReaction.Bad
      ? { otherDifficulty, improvementComment: supportiveSharing, clarity: completeClarity, difficulties: reflection }
      : { positiveComment: supportiveSharing, positiveClarity: completeClarity, positiveHighlights: reflection };
  return { journeyId, journeyType, userId: userId ?? '', overall: overall ?? '', ...answers };
}
