import type { FastifyRequest } from 'fastify';
import { Fields } from 'local-service/http/Fields';
import { subscriptionsOf } from 'local-service/rules/subscriptionsOf';
import type { Service } from 'local-service/Service';
import { bearerOf } from './bearerOf';
import { findAccountByToken } from './requireAccount';

/** For routes that visitors may call too: who asks, and which of their own subscriptions the query names. */
export async function findCaller(service: Service, request: FastifyRequest) {
  const account = await findAccountByToken(service, bearerOf(request));
  const wantedId = new Fields(request.query).optionalText('subscriptionId');
  const subscription = account && subscriptionsOf(service, account.userId).find(({ id }) => id === wantedId);
  return { account, subscription };
}
