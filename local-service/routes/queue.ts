import type { FastifyInstance } from 'fastify';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { Fields } from 'local-service/http/Fields';
import type { Service } from 'local-service/Service';

/** No broker: the events that `/_control` pushed wait here until somebody fetches them. */
export function queueRoutes(server: FastifyInstance, service: Service) {
  server.get('/queue', async (request) => {
    await requireAccount(service, request);
    const destination = new Fields(request.query).text('destination');
    const { state } = service;
    const events = state.queueEvents.filter((event) => event.destination === destination);
    state.queueEvents = state.queueEvents.filter((event) => !events.includes(event));
    return events.map((event) => event.body);
  });
}
