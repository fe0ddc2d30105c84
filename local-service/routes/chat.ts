import type { FastifyInstance } from 'fastify';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { Fields } from 'local-service/http/Fields';
import { conversationsOf, unreadIn } from 'local-service/rules/conversations';
import type { Service } from 'local-service/Service';

export function chatRoutes(server: FastifyInstance, service: Service) {
  server.get('/services/customer/v2/chat/unread', async (request) => {
    const { userId } = await requireAccount(service, request);
    return { total: conversationsOf(service, userId).flatMap((conversation) => unreadIn(conversation, userId)).length };
  });

  // No push leaves the local service, so the token is only checked.
  server.post('/services/notifications/chat/user', async (request) => {
    await requireAccount(service, request);
    const body = new Fields(request.body);
    return { tokenId: body.text('tokenId'), source: body.text('source'), enabled: body.flag('enabled') };
  });
}
