import type { SubscriptionProduct } from 'app/services/plans/SubscriptionProduct';
import type { FastifyInstance } from 'fastify';
import { findCaller } from 'local-service/credentials/findCaller';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { PLAN_OFFERS } from 'local-service/data/plans';
import { Fields } from 'local-service/http/Fields';
import { monthlyPlanWith, requirePlanOffer } from 'local-service/rules/requirePlanOffer';
import type { Service } from 'local-service/Service';

export function planRoutes(server: FastifyInstance, service: Service) {
  server.get('/main/subscriptions/products', async (request): Promise<SubscriptionProduct[]> => {
    await findCaller(service, request);
    const plans = PLAN_OFFERS.map(({ plan }) => plan).filter(({ type }) => type === 'discount_subscription');
    return [{ name: 'Membro Velmori', plans }];
  });

  server.get('/main/subscriptions/plans/:id', async (request) => {
    await findCaller(service, request);
    return requirePlanOffer(new Fields(request.params).text('id')).plan;
  });

  server.post('/main/subscriptions/plans/generate', async (request) => {
    await requireAccount(service, request);
    return monthlyPlanWith(new Fields(request.body).number('professionalId')).plan;
  });
}
