import type { FastifyInstance } from 'fastify';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { Fields } from 'local-service/http/Fields';
import type { Service } from 'local-service/Service';

/** Stands in for the marketing tool: it checks what it is sent, which `/_control` then shows, and sends nothing on. */
export function crmRoutes(server: FastifyInstance, service: Service) {
  server.post('/crm/push-callback', async (request) => {
    await requireAccount(service, request);
    const body = new Fields(request.body);
    return { push_id: body.text('push_id'), email: body.text('email'), enabled: body.flag('enabled') };
  });

  server.post('/main/profile/crmSync', async (request) => {
    await requireAccount(service, request);
    return { tags: new Fields(request.body).list('tags') };
  });
}
