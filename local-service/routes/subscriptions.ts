/*
 * Lists a person's plans, and cancels, downgrades or reactivates one of them. The list is built
 * from `subscriptionsOf`. The other two routes get a record from `requireSubscription` and change
 * it in place, so there is no separate step that saves it. A downgrade comes in through the cancel
 * route, as a query parameter.
 */
import type { SubscriptionsResponse } from 'app/services/account/Subscription';
import type { FastifyInstance } from 'fastify';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { requireSubscription } from 'local-service/credentials/requireSubscription';
import { PLAN_OFFERS } from 'local-service/data/plans';
import { Fields } from 'local-service/http/Fields';
import { found } from 'local-service/http/found';
import { Refusal } from 'local-service/http/Refusal';
import { describeSubscription } from 'local-service/rules/describeSubscription';
import { subscriptionsOf } from 'local-service/rules/subscriptionsOf';
import type { Service } from 'local-service/Service';

/**
 * The list is split on the first type; the other two are those the cancel and reactivate routes
 * ask for.
 */
const CORPORATE = 'corporate_subscription';
const MEMBERSHIP = 'discount_subscription';
const PERIODIC = 'periodic_subscription';

export function subscriptionRoutes(server: FastifyInstance, service: Service) {
  server.get('/main/subscriptions', async (request): Promise<SubscriptionsResponse> => {
    const { userId } = await requireAccount(service, request);
    const query = new Fields(request.query);
    // `active` keeps the plans in force; `listAll` adds those that still have to be activated.
    const inForce = query.flag('listAll', false) ? ['active', 'incomplete'] : ['active'];
    const all = subscriptionsOf(service, userId);
    // `listAll` matters only together with `active`. Without `active` the incomplete plans are in
    // the list anyway.
    const listed = query.flag('active', false) ? all.filter(({ status }) => inForce.includes(status)) : all;
    return {
      corporate: listed.filter(({ plan }) => plan.type === CORPORATE),
      subscriptions: listed.filter(({ plan }) => plan.type !== CORPORATE),
    };
  });

  server.delete('/main/subscriptions/:id/cancel', async (request, reply) => {
    const record = await requireSubscription(service, request, PERIODIC, MEMBERSHIP);
    const downgradeTo = new Fields(request.query).optionalText('downgradeTo');
    // A downgrade replaces the plan at once and does not touch `canceledAt`. An empty value counts
    // as a plain cancellation.
    if (downgradeTo) {
      // Only a periodic plan can be the target. The id of another type of plan is answered like an
      // unknown one, before the record changes.
      const offer = PLAN_OFFERS.find(({ plan }) => plan.id === downgradeTo && plan.type === PERIODIC);
      record.planId = found(offer, 'PlanNotFound').plan.id;
    } else {
      // A second cancellation keeps the time of the first.
      record.canceledAt ??= service.now().toISOString();
    }
    return reply.code(204).send();
  });

  server.post('/main/subscriptions/:id/reactivate', async (request) => {
    const record = await requireSubscription(service, request, PERIODIC, MEMBERSHIP);
    // A period that ends at this very instant can still be reactivated; one that ended earlier is
    // refused, with `canceledAt` kept.
    if (new Date(record.currentPeriodEndsAt) < service.now()) {
      throw new Refusal(409, 'SubscriptionEnded', 'Este plano já terminou e não pode ser reativado.');
    }
    // With the field gone, a later cancellation records its own time through `??=`.
    delete record.canceledAt;
    return describeSubscription(record);
  });
}
