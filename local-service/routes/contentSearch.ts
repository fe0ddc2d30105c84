import type { ContentSearchEntry, ContentSearchPage } from 'app/services/content/contentPages';
import type { FastifyInstance } from 'fastify';
import { CONTENTS, type IContentRecord } from 'local-service/data/contents';
import { withoutAccents } from 'local-service/data/professionalRecord';
import { PROFESSIONAL_REASONS } from 'local-service/data/taxonomy';
import { Fields } from 'local-service/http/Fields';
import { pageOf } from 'local-service/http/pageOf';
import { Refusal } from 'local-service/http/Refusal';
import { describeContent } from 'local-service/rules/describeContent';
import type { Service } from 'local-service/Service';

/** The token in the app's local environment. */
const TOKEN = 'local-content-search';

const TYPE_LABELS = {
  audio: 'Áudio',
  video: 'Vídeo',
  exercise: 'Exercício',
  test: 'Teste',
  webview: 'Leitura',
  journey: 'Jornada',
};

export function contentSearchRoutes(server: FastifyInstance, service: Service) {
  server.post('/content-search/content/search', async (request): Promise<ContentSearchPage> => {
    const expected = service.state.remoteConfig.AUTHORIZATION_MS_CONTENT_RECOMMENDATION || TOKEN;
    if (request.headers.authorization !== expected) {
      throw new Refusal(401, 'InvalidToken', 'A busca não está disponível agora.');
    }
    const body = new Fields(request.body);
    const words = withoutAccents(body.text('query')).split(/\s+/);
    const matches = CONTENTS.filter((content) => words.every((word) => searchableText(content).includes(word)));
    const { total, data } = pageOf(matches, body, 20);
    return { total, entries: data.map(toEntry) };
  });
}

/** A recording that is a part of a journey is found inside that journey. */
function toEntry(record: IContentRecord): ContentSearchEntry {
  const { id, title, duration, portraitCover, landscapeCover, modelName } = describeContent(record, undefined);
  const holder = modelName === 'media' ? CONTENTS.find(({ contentIds }) => contentIds?.includes(id)) : undefined;
  const typeLabel = TYPE_LABELS[record.type];
  return { id, rootId: holder?.id ?? id, title, typeLabel, duration, portraitCover, landscapeCover };
}

function searchableText({ title, description, topics }: IContentRecord): string {
  const topicNames = PROFESSIONAL_REASONS.filter(({ taxonomyId }) => topics.includes(taxonomyId)).map(
    ({ name }) => name,
  );
  return withoutAccents([title, description, ...topicNames].join(' '));
}
