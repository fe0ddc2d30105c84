/*
 * Gives the app the results of surveys and tells it which surveys to offer. The routes only read:
 * the answers come from the forms the person sent, and the rest from the `facts` of the account.
 * The latest result is the last of the submissions, so those lists must be in the order of
 * sending.
 */
import type { NR1Availability } from 'app/services/surveys/NR1Service';
import type {
  PopulationMappingInvitation,
  PopulationMappingResult,
} from 'app/services/surveys/PopulationMappingService';
import type { FastifyInstance } from 'fastify';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { Fields } from 'local-service/http/Fields';
import { found } from 'local-service/http/found';
import { levelOf, scoreOf, submissionsOf } from 'local-service/rules/formSubmissions';
import { describeOmviResult, omviSubmissionsOf } from 'local-service/rules/omviResults';
import { subscriptionsOf } from 'local-service/rules/subscriptionsOf';
import type { Service } from 'local-service/Service';

const BASE = '/services/surveys/v1';
const OMVI_RESULTS = '/services/surveys/omvi/calcIndexes/events';
/**
 * The keys are the levels that `levelOf` returns, so a new level needs an entry here.
 */
const CHECK_UP_RESULTS = { low: 'SRQ20_LOW', medium: 'SRQ20_MEDIUM', high: 'SRQ20_HIGH' } as const;

export function surveyRoutes(server: FastifyInstance, service: Service) {
  server.get(OMVI_RESULTS, async (request) => {
    const account = await requireAccount(service, request);
    const sent = omviSubmissionsOf(service, account.userId).at(-1);
    // Without a submission the answer is an empty object, not an error; the route for a single
    // result refuses instead.
    return sent ? describeOmviResult(service, account, sent) : {};
  });

  server.get(`${OMVI_RESULTS}/:responseId`, async (request) => {
    const account = await requireAccount(service, request);
    const wanted = new Fields(request.params).text('responseId');
    // The search covers only the person's own submissions, so the id of somebody else's gets the
    // same answer as an unknown one.
    const sent = omviSubmissionsOf(service, account.userId).find(({ responseId }) => responseId === wanted);
    return describeOmviResult(service, account, found(sent, 'ResultNotFound'));
  });

  server.get(`${BASE}/population-mapping/last-result`, async (request): Promise<PopulationMappingResult> => {
    const { userId, facts } = await requireAccount(service, request);
    const sent = submissionsOf(service, userId, 'population-mapping').at(-1);
    // A form that was sent wins over the result in `facts`. A score of level `medium` is answered
    // as `SRQ20_MEDIUM`.
    if (sent) return { result: CHECK_UP_RESULTS[levelOf(scoreOf(sent))], typeformEventId: sent.responseId };
    const result = facts.populationMappingResult;
    // The id is built from the user's id, so it stays the same from call to call. Without a result
    // both fields are undefined.
    return { result, typeformEventId: result ? `mapping-${userId}` : undefined };
  });

  server.get(`${BASE}/population-mapping/should-display`, async (request): Promise<PopulationMappingInvitation> => {
    const { userId, facts } = await requireAccount(service, request);
    // Undefined until a form is sent. Sending one changes this time but not `shouldDisplay`, which
    // comes from `facts` alone.
    const lastResponseAt = submissionsOf(service, userId, 'population-mapping').at(-1)?.submittedAt.toISOString();
    return { shouldDisplay: facts.shouldDisplayPopulationMapping, lastResponseAt };
  });

  server.get(`${BASE}/nr1/can-answer`, async (request): Promise<NR1Availability> => {
    const { userId, facts } = await requireAccount(service, request);
    if (!facts.canAnswerNR1) return { canAnswer: false, companyIds: [] };
    return {
      canAnswer: true,
      formName: 'Seu ambiente de trabalho',
      companyIds: subscriptionsOf(service, userId).map(({ planId }) => planId),
    };
  });
}
