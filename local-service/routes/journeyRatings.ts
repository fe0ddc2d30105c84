import type { JourneyRatingExistence } from 'app/services/journey-rating/JourneyRating';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { Fields } from 'local-service/http/Fields';
import { found } from 'local-service/http/found';
import type { Service } from 'local-service/Service';

const BASE = '/services/surveys/v1/journey-rating';

/** A rating exists once it has been registered; until then its answers can be sent again and again. */
export function journeyRatingRoutes(server: FastifyInstance, service: Service) {
  async function keyOf(request: FastifyRequest) {
    const { userId } = await requireAccount(service, request);
    return `${userId}/${new Fields(request.params).text('journeyId')}`;
  }

  server.get(`${BASE}/:journeyId`, async (request): Promise<JourneyRatingExistence> => {
    const key = await keyOf(request);
    return { exists: service.state.journeyRatings.get(key)?.isRegistered ?? false };
  });

  server.patch(`${BASE}/:journeyId`, async (request) => {
    const key = await keyOf(request);
    const { journeyRatings } = service.state;
    const answers = new Fields(request.body).values;
    journeyRatings.set(key, { isRegistered: false, ...journeyRatings.get(key), answers });
    return {};
  });

  server.patch(`${BASE}/register/:journeyId`, async (request) => {
    const key = await keyOf(request);
    found(service.state.journeyRatings.get(key), 'RatingNotFound').isRegistered = true;
    return {};
  });
}
