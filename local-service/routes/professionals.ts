import type { FastifyInstance } from 'fastify';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { PROFESSIONALS } from 'local-service/data/professionals';
import { Fields } from 'local-service/http/Fields';
import { found } from 'local-service/http/found';
import { pageOf } from 'local-service/http/pageOf';
import { subscriptionsOf } from 'local-service/rules/subscriptionsOf';
import type { Service } from 'local-service/Service';

export function professionalRoutes(server: FastifyInstance, service: Service) {
  /** With a subscription of the caller's, only those whose price its plan covers. The best rated first. */
  server.get('/main/search/professionals', async (request) => {
    const { userId } = await requireAccount(service, request);
    const query = new Fields(request.query);
    const subscription = subscriptionsOf(service, userId).find(({ id }) => id === query.optionalText('subscriptionId'));
    const maxPrice = subscription?.plan.products?.[0]?.rules?.maxPrice ?? Infinity;
    const matches = Object.values(PROFESSIONALS)
      .filter(({ priceOneHour }) => priceOneHour <= maxPrice)
      .sort((a, b) => b.rating.value - a.rating.value);
    const { data, total } = pageOf(matches, query, 10);
    return { professionals: data, total, totalOnline: matches.filter(({ isOnline }) => isOnline).length };
  });

  server.get('/main/professionals/:id', async (request) => {
    await requireAccount(service, request);
    const wantedId = new Fields(request.params).number('id');
    return found(
      Object.values(PROFESSIONALS).find(({ id }) => id === wantedId),
      'ProfessionalNotFound',
    );
  });
}
