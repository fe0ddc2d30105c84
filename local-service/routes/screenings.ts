import type { FastifyInstance, FastifyRequest } from 'fastify';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { JOURNEY_FEATURES } from 'local-service/data/screenings';
import { Fields } from 'local-service/http/Fields';
import { found } from 'local-service/http/found';
import { canAnswerScreening } from 'local-service/rules/screenings';
import type { Service } from 'local-service/Service';

const BASE = '/services/journeys/screenings';

export function screeningRoutes(server: FastifyInstance, service: Service) {
  async function ownScreening(request: FastifyRequest) {
    const { userId } = await requireAccount(service, request);
    return service.state.screenings.find((screening) => screening.userId === userId);
  }

  async function requireJourney(request: FastifyRequest) {
    const screening = await ownScreening(request);
    const isNamed = screening?.journeyId === new Fields(request.params).text('journeyId');
    return found(isNamed ? screening : undefined, 'JourneyNotFound');
  }

  server.get(BASE, async (request) => {
    const screening = await ownScreening(request);
    return { found: Boolean(screening), result: screening?.result };
  });

  server.get(`${BASE}/can-answer`, async (request) => ({
    canAnswer: canAnswerScreening(service, await requireAccount(service, request)),
  }));

  server.patch(`${BASE}/:journeyId/start`, async (request) => {
    (await requireJourney(request)).startedAt ??= service.now().toISOString();
    return {};
  });

  server.get(`${BASE}/:journeyId/features/description`, async (request) => {
    await requireJourney(request);
    return JOURNEY_FEATURES;
  });
}
