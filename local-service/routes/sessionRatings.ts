import { BadRatingTypes, GoodRatingTypes, OverallReactionTypes } from 'app/services/ratings/ratingAnswers';
import type { SessionRating, SessionRatingInput } from 'app/services/ratings/SessionRating';
import type { FastifyInstance } from 'fastify';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { Fields } from 'local-service/http/Fields';
import { found } from 'local-service/http/found';
import { Refusal } from 'local-service/http/Refusal';
import { requireAppointment } from 'local-service/rules/appointments';
import { savePublicRating } from 'local-service/rules/savePublicRating';
import { type ISession, sessionsOf } from 'local-service/rules/sessionsOf';
import type { Service } from 'local-service/Service';

const BASE = '/services/surveys/session';
const STARS = [1, 2, 3, 4, 5];

const canBeRated = ({ minutesSinceStart }: ISession) => minutesSinceStart >= 15;

function readAnswers(body: Fields): SessionRatingInput {
  const optional = <Choice extends string>(name: string, choices: Record<string, Choice>) =>
    body.has(name) ? body.oneOf(name, Object.values(choices)) : undefined;
  const rating = body.has('rating') ? body.number('rating') : undefined;
  if (rating !== undefined && !STARS.includes(rating))
    throw new Refusal(400, 'InvalidRating', 'Escolha de 1 a 5 estrelas.');
  return {
    overall: body.oneOf('overall', Object.values(OverallReactionTypes)),
    rating,
    comment: typeof body.values.comment === 'string' ? body.values.comment : undefined,
    firstSession: body.flag('firstSession'),
    badRatingReason: optional('badRatingReason', BadRatingTypes),
    goodRatingReason: optional('goodRatingReason', GoodRatingTypes),
    isComplete: body.flag('isComplete'),
  };
}

export function sessionRatingRoutes(server: FastifyInstance, service: Service) {
  const requireSession = (userId: string, sessionId: number) =>
    found(
      sessionsOf(service, userId).find(({ id }) => id === sessionId),
      'AppointmentNotFound',
    );

  function describe(userId: string, session: ISession): SessionRating {
    const { id, displayName: name, slug, imageUrl: avatar } = session.professional;
    const together = sessionsOf(service, userId).filter(({ professional }) => professional.id === id);
    return {
      sessionId: session.id,
      sessionDate: session.startsAt,
      professional: { id, name, slug, avatar },
      isFirstSession: together[0]?.id === session.id,
      totalScheduledSessions: together.filter(({ minutesSinceStart }) => minutesSinceStart < 0).length,
      rated: service.state.professionalRatings.some((given) => given.userId === userId && given.professionalId === id),
      completed: requireAppointment(service, userId, session.id).rated ?? false,
      canRateSessionAfter15Minutes: canBeRated(session),
    };
  }

  server.get(`${BASE}/rating/last`, async (request): Promise<SessionRating> => {
    const { userId, facts } = await requireAccount(service, request);
    const query = new Fields(request.query);
    if (query.has('sessionId')) return describe(userId, requireSession(userId, query.number('sessionId')));
    const last = facts.isAskedToRateLastSession ? sessionsOf(service, userId).findLast(canBeRated) : undefined;
    return last ? describe(userId, last) : {};
  });

  server.get('/services/surveys/professionals-ratings/last-session/status', async (request) => {
    const { userId } = await requireAccount(service, request);
    const last = sessionsOf(service, userId).findLast(canBeRated);
    return last ? { sessionId: last.id, rated: describe(userId, last).rated } : {};
  });

  server.post('/services/surveys/post-session', async (request) => {
    const { userId } = await requireAccount(service, request);
    const body = new Fields(request.body);
    const session = requireSession(userId, body.number('sessionId'));
    const rating = body.number('rating');
    if (rating < 1 || rating > 10) throw new Refusal(400, 'InvalidRating', 'Escolha uma nota de 1 a 10.');
    service.state.insightsBySession.set(session.id, { rating, reasons: body.list('reasons') });
    return { success: true };
  });

  // Each post carries all the answers so far.
  server.post(`${BASE}/:sessionId/rating`, async (request) => {
    const { userId } = await requireAccount(service, request);
    const session = requireSession(userId, new Fields(request.params).number('sessionId'));
    if (!canBeRated(session)) throw new Refusal(422, 'SessionNotHeld', 'Você poderá avaliar depois da sessão.');
    const answers = readAnswers(new Fields(request.body));
    service.state.ratingBySession.set(session.id, answers);
    const { rating: value, comment = '' } = answers;
    if (value) savePublicRating(service, { userId, professionalId: session.professional.id, value, comment });
    if (answers.isComplete) requireAppointment(service, userId, session.id).rated = true;
    return { success: true };
  });
}
