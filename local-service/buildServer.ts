import cors from '@fastify/cors';
import websocket from '@fastify/websocket';
import fastify, { type FastifyInstance } from 'fastify';
import { ALL_ROUTES } from './ALL_ROUTES';
import { watchRequests } from './control/watchRequests';
import { answerErrors } from './http/answerErrors';
import { fillInOwnAddress } from './http/fillInOwnAddress';
import { parseBodies } from './http/parseBodies';
import { serveWebBuild } from './http/serveWebBuild';
import type { Service } from './Service';

export function buildServer(service: Service, webBuild?: string): FastifyInstance {
  const server = fastify({
    logger: { level: 'error' },
    routerOptions: { ignoreTrailingSlash: true },
    // An answer that hangs on purpose must not keep the service from stopping.
    forceCloseConnections: true,
  });
  const methods = ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'];
  server.register(cors, { origin: true, methods, exposedHeaders: ['Date'], maxAge: 600 });
  // The date by the service's own clock, which a test may have moved.
  server.addHook('onSend', async (_request, reply) => void reply.header('Date', service.now().toUTCString()));
  server.register(websocket);
  parseBodies(server);
  answerErrors(server);
  fillInOwnAddress(server);
  watchRequests(server, service);
  for (const addRoutes of ALL_ROUTES) addRoutes(server, service);
  serveWebBuild(server, webBuild);
  return server;
}
