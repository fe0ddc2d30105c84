import { Environment } from 'app/config/environment/Environment';
import { ApiService } from 'app/services/ApiService';
import type { Identifier } from 'app/services/Identifier';
import { userHeaders } from 'app/services/session/userHeaders';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { withZone } from 'app/services/withZone';
import { OverallReactionTypes } from './ratingAnswers';
import type { SessionRating, SessionRatingInput, SessionRatingSheet } from './SessionRating';

type Answered = Partial<SessionRatingSheet>;

const api = new ApiService(Environment.SERVICES_API, 'surveys');

function formatValuesToInput(sheet: Answered): SessionRatingInput {
  const { overall, rating, comment, ratingReason } = sheet;
  const reasonField = overall === OverallReactionTypes.Bad ? 'badRatingReason' : 'goodRatingReason';
  return {
    ...(overall && { overall }),
    ...(typeof rating === 'number' && { rating }),
    ...(typeof comment === 'string' && { comment }),
    firstSession: Boolean(sheet.isFirstSession),
    ...(ratingReason && { [reasonField]: ratingReason }),
    isComplete: Boolean(sheet.lastStep),
  };
}

export const ServicePostSessionRating = {
  /** The rating of the named session, or else of the last one. An empty reply gives nothing. */
  async getLastSessionRating(sessionId?: Identifier): Promise<SessionRating | undefined> {
    const path = api.getPath(['session', 'rating', 'last'], sessionId ? { sessionId } : undefined);
    const last = await VelmoriApiAdapter.get<SessionRating | undefined>({ path, headers: await userHeaders() });
    return last?.sessionDate ? { ...last, sessionDate: withZone(last.sessionDate) } : last;
  },

  /** The answers count as saved only when `success` is true. */
  async sendSessionRating(sheet: Answered): Promise<{ success?: boolean } | undefined> {
    const path = api.getPath(['session', sheet.sessionId, 'rating']);
    return VelmoriApiAdapter.post({ path, data: formatValuesToInput(sheet), headers: await userHeaders() });
  },

  formatValuesToInput,
};
