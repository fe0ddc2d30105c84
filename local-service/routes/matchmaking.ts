import type { MatchmakingDynamicStep } from 'app/services/matchmaking/MatchmakingDynamicStep';
import type { FastifyInstance } from 'fastify';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { APPROACHES_STEP, IMPORTANCE, MATCHMAKING_REASONS, PREFERENCES } from 'local-service/data/matchmaking';
import { Fields } from 'local-service/http/Fields';
import { pageOf } from 'local-service/http/pageOf';
import { describeProfessional } from 'local-service/rules/describeProfessional';
import { matchProfessionals, weightOf } from 'local-service/rules/matchProfessionals';
import { subscriptionsOf } from 'local-service/rules/subscriptionsOf';
import type { Service } from 'local-service/Service';

const BASE = '/services/customer/matchmaking';

export function matchmakingRoutes(server: FastifyInstance, service: Service) {
  server.get(`${BASE}/reason`, async (request) => {
    await requireAccount(service, request);
    return { skipTitle: 'Prefiro não dizer', maxSelected: 2, reasons: MATCHMAKING_REASONS };
  });

  server.get(`${BASE}/category-weight`, async (request) => {
    await requireAccount(service, request);
    return IMPORTANCE;
  });

  server.post(`${BASE}/steps`, async (request) => {
    await requireAccount(service, request);
    const body = new Fields(request.body);
    const seeksTherapy = body.list('reasons').join() !== 'WELL_BEING';
    return { steps: [...preferencesStep(body.list('categories')), ...(seeksTherapy ? [APPROACHES_STEP] : [])] };
  });

  server.post(`${BASE}/search`, async (request) => {
    const { userId } = await requireAccount(service, request);
    const body = new Fields(request.body);
    const subscription = subscriptionsOf(service, userId).find(({ id }) => id === body.values.subscriptionId);
    const { matches, required } = matchProfessionals(body.list('steps'), subscription);
    const professionals = pageOf(matches, body, 3).data.map((match) => describeProfessional(match, subscription));
    return { result: { professionals }, searchFilterApplied: { required } };
  });
}

/** Asks only about what matters to the user. */
function preferencesStep(weights: unknown[]): MatchmakingDynamicStep[] {
  const options = IMPORTANCE.categories
    .filter(({ id }) => weightOf(weights, id) !== 'NOT_IMPORTANT')
    .map((category) => ({ ...category, minSelected: 1, options: PREFERENCES[category.id].options }));
  const subTitle = 'Marque ao menos uma opção em cada grupo.';
  return options.length > 0 ? [{ id: 'PREFERENCES', subTitle, options }] : [];
}
