import type { FastifyInstance } from 'fastify';
import { OWN_ADDRESS } from './OWN_ADDRESS';

/** Turns `OWN_ADDRESS` in every answer into the address by which the caller reached the service. */
export function fillInOwnAddress(server: FastifyInstance) {
  server.addHook('onSend', async (request, _reply, payload) =>
    typeof payload === 'string' && payload.includes(OWN_ADDRESS)
      ? payload.replaceAll(OWN_ADDRESS, new URL(`http://${request.host}`).origin)
      : payload,
  );
}
