import type { ContentSearchPage } from 'app/services/content/contentPages';
import type { FastifyInstance } from 'fastify';
import { CONTENTS } from 'local-service/data/contents';
import { Fields } from 'local-service/http/Fields';
import { pageOf } from 'local-service/http/pageOf';
import { Refusal } from 'local-service/http/Refusal';
import { describeContent } from 'local-service/rules/describeContent';
import type { Service } from 'local-service/Service';

/** As in the app's local environment. */
const TOKEN = 'local-content-search';

export function contentSearchRoutes(server: FastifyInstance, service: Service) {
  server.post('/content-search/content/search', async (request): Promise<ContentSearchPage> => {
    const expected = service.state.remoteConfig.AUTHORIZATION_MS_CONTENT_RECOMMENDATION || TOKEN;
    if (request.headers.authorization !== expected) {
      throw new Refusal(401, 'InvalidToken', 'A busca não está disponível agora.');
    }
    const body = new Fields(request.body);
    const words = simplify(body.text('query')).split(/\s+/);
    const matches = CONTENTS.filter(({ title, description }) =>
      words.every((word) => simplify(`${title} ${description}`).includes(word)),
    );
    const { total, data } = pageOf(matches, body, 20);
    return { total, entries: data.map((content) => ({ ...describeContent(content, undefined), rootId: content.id })) };
  });
}

function simplify(text: string): string {
  return text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
}
