import type { FastifyRequest } from 'fastify';
import type { ISubscriptionRecord } from 'local-service/data/subscriptions';
import { Fields } from 'local-service/http/Fields';
import { found } from 'local-service/http/found';
import { describeSubscription } from 'local-service/rules/describeSubscription';
import type { Service } from 'local-service/Service';
import { requireAccount } from './requireAccount';

/** The subscription that the path's id names, when it is the caller's own and of one of these types. */
export async function requireSubscription(
  service: Service,
  request: FastifyRequest,
  ...planTypes: string[]
): Promise<ISubscriptionRecord> {
  const { userId } = await requireAccount(service, request);
  const id = new Fields(request.params).text('id');
  const record = service.state.subscriptions.find(
    (held) => held.id === id && held.userId === userId && planTypes.includes(describeSubscription(held).plan.type),
  );
  return found(record, 'SubscriptionNotFound');
}
