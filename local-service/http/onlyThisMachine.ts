import type { FastifyRequest } from 'fastify';
import { isFromThisMachine } from './isFromThisMachine';
import { Refusal } from './Refusal';

/** A hook for the routes that the local network must not reach when the service is opened to phones. */
export async function onlyThisMachine(request: FastifyRequest) {
  if (!isFromThisMachine(request)) throw new Refusal(404, 'NotFound', 'Este endereço não existe.');
}
