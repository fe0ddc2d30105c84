import type { FastifyInstance } from 'fastify';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { Fields } from 'local-service/http/Fields';
import type { Service } from 'local-service/Service';

export function chatRoutes(server: FastifyInstance, service: Service) {
  server.get('/services/customer/v2/chat/unread', async (request) => ({
    total: (await requireAccount(service, request)).facts.unreadMessages,
  }));

  // No push leaves the local service, so the token is only checked.
  server.post('/services/notifications/chat/user', async (request) => {
    await requireAccount(service, request);
    const body = new Fields(request.body);
    return { tokenId: body.text('tokenId'), source: body.text('source'), enabled: body.flag('enabled') };
  });
}
