import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { isFromThisMachine } from 'local-service/http/isFromThisMachine';
import { onlyThisMachine } from 'local-service/http/onlyThisMachine';
import { EMULATOR_HEADERS } from 'local-service/identity/EMULATOR_HEADERS';
import type { Service } from 'local-service/Service';

const METHODS = ['GET', 'POST', 'PATCH', 'DELETE'];

/** Passes the identity SDK's requests on to the emulator, so that the app knows one address only. */
export function identityRoutes(server: FastifyInstance, service: Service) {
  async function handler(request: FastifyRequest, reply: FastifyReply) {
    const headers = new Headers(EMULATOR_HEADERS);
    // With this header the emulator obeys as it would an administrator, so only this machine may send it.
    const { authorization } = request.headers;
    if (authorization && isFromThisMachine(request)) headers.set('authorization', authorization);

    const { method, url, body } = request;
    const response = await fetch(service.identity.url + url, { method, headers, body: JSON.stringify(body) });
    return reply
      .code(response.status)
      .type(response.headers.get('content-type') ?? 'application/json')
      .send(await response.text());
  }

  // Dots in the path could climb from an open part of the emulator into a closed one.
  const guardClosedPart = async (request: FastifyRequest) => {
    const { pathname } = new URL(request.url, service.identity.url);
    if (!/^\/(identitytoolkit|securetoken)\.googleapis\.com\//.test(pathname)) await onlyThisMachine(request);
  };

  for (const url of ['/identitytoolkit.googleapis.com/*', '/securetoken.googleapis.com/*', '/emulator/*']) {
    server.route({ method: METHODS, url, onRequest: guardClosedPart, handler });
  }
}
