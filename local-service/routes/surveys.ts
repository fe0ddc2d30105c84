import type { NR1Availability } from 'app/services/surveys/NR1Service';
import type { PopulationMappingResult } from 'app/services/surveys/PopulationMappingService';
import type { FastifyInstance } from 'fastify';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { levelOf, scoreOf, submissionsOf } from 'local-service/rules/formSubmissions';
import { subscriptionsOf } from 'local-service/rules/subscriptionsOf';
import type { Service } from 'local-service/Service';

const BASE = '/services/surveys/v1';
const CHECK_UP_RESULTS = { low: 'SRQ20_LOW', medium: 'SRQ20_MEDIUM', high: 'SRQ20_HIGH' } as const;

export function surveyRoutes(server: FastifyInstance, service: Service) {
  server.get(`${BASE}/population-mapping/last-result`, async (request): Promise<PopulationMappingResult> => {
    const { userId, facts } = await requireAccount(service, request);
    const sent = submissionsOf(service, userId, 'population-mapping').at(-1);
    if (sent) return { result: CHECK_UP_RESULTS[levelOf(scoreOf(sent))], typeformEventId: sent.responseId };
    const result = facts.populationMappingResult;
    return { result, typeformEventId: result ? `mapping-${userId}` : undefined };
  });

  server.get(`${BASE}/population-mapping/should-display`, async (request) => ({
    shouldDisplay: (await requireAccount(service, request)).facts.shouldDisplayPopulationMapping,
  }));

  server.get(`${BASE}/nr1/can-answer`, async (request): Promise<NR1Availability> => {
    const { userId, facts } = await requireAccount(service, request);
    if (!facts.canAnswerNR1) return { canAnswer: false, companyIds: [] };
    return {
      canAnswer: true,
      formName: 'nr1',
      companyIds: subscriptionsOf(service, userId).map(({ planId }) => planId),
    };
  });
}
