import type { NotificationFeedPage } from 'app/services/notification-feed/NotificationFeedItem';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { Fields } from 'local-service/http/Fields';
import { pageOf } from 'local-service/http/pageOf';
import type { Service } from 'local-service/Service';

const BASE = '/services/notifications/v2/feed';
const DEFAULT_PAGE_SIZE = 8;

export function feedRoutes(server: FastifyInstance, service: Service) {
  async function ownItems(request: FastifyRequest) {
    const { userId } = await requireAccount(service, request);
    return service.state.feed.filter((record) => record.userId === userId).map(({ item }) => item);
  }

  async function namedItems(request: FastifyRequest) {
    const items = await ownItems(request);
    const ids = new Fields(request.body).list('ids');
    return items.filter(({ id }) => ids.includes(id));
  }

  server.get(BASE, async (request): Promise<NotificationFeedPage> => {
    const items = (await ownItems(request)).sort((a, b) => b.createdAt.localeCompare(a.createdAt));
    return pageOf(items, new Fields(request.query), DEFAULT_PAGE_SIZE);
  });

  server.get(`${BASE}/unseen`, async (request) => ({
    total: (await ownItems(request)).filter(({ seen }) => !seen).length,
  }));

  for (const mark of ['seen', 'interacted'] as const) {
    server.post(`${BASE}/${mark}`, async (request) => {
      for (const item of await namedItems(request)) item[mark] = true;
      return {};
    });
  }

  server.post(`${BASE}/hidden`, async (request) => {
    const hidden = await namedItems(request);
    service.state.feed = service.state.feed.filter(({ item }) => !hidden.includes(item));
    return {};
  });
}
