import type { NotificationCategory } from 'app/services/notifications/NotificationPreferences';
import type { FastifyInstance } from 'fastify';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { DEFAULT_PREFERENCES } from 'local-service/data/preferences';
import { Fields } from 'local-service/http/Fields';
import type { Service } from 'local-service/Service';

const PATH = '/services/notifications/preferences';

export function preferenceRoutes(server: FastifyInstance, service: Service) {
  const preferencesOf = (userId: string) => service.state.preferencesByUser.get(userId) ?? DEFAULT_PREFERENCES;

  server.get(PATH, async (request) => preferencesOf((await requireAccount(service, request)).userId));

  server.post(PATH, async (request) => {
    const { userId } = await requireAccount(service, request);
    const body = new Fields(request.body);
    const categories = withSentChannels(preferencesOf(userId).categories, body.list('categories'));
    service.state.preferencesByUser.set(userId, { general: readChannels(body.record('general')), categories });
    return preferencesOf(userId);
  });
}

function readChannels(channels: Fields) {
  return { push: channels.flag('push'), email: channels.flag('email') };
}

/** Only the switches come from the app; which categories exist, and their names, stay the service's. */
function withSentChannels(categories: NotificationCategory[], sentList: unknown[]): NotificationCategory[] {
  return categories.map((category) => {
    const sent = sentList.map((entry) => new Fields(entry)).find(({ values }) => values.id === category.id);
    if (!sent) return category;
    const subCategories =
      category.subCategories && withSentChannels(category.subCategories, sent.list('subCategories', []));
    return { ...category, channels: readChannels(sent.record('channels')), subCategories };
  });
}
