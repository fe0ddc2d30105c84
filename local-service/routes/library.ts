import type { BookmarkPage, SectionPage } from 'app/services/content/contentPages';
import type { LibraryHome } from 'app/services/content/LibraryHome';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { requireProfile } from 'local-service/credentials/requireProfile';
import { CONTENTS, type IContentRecord, LIBRARY_SECTIONS } from 'local-service/data/contents';
import type { ILibraryUse } from 'local-service/data/libraryUse';
import { PROFESSIONAL_REASONS } from 'local-service/data/taxonomy';
import { Fields } from 'local-service/http/Fields';
import { found } from 'local-service/http/found';
import { pageOf } from 'local-service/http/pageOf';
import { describeContent } from 'local-service/rules/describeContent';
import type { Service } from 'local-service/Service';

const BASE = '/main/content';
const SHOWN_IN_ROW = 3;
const TOPICS = PROFESSIONAL_REASONS.filter(({ taxonomyId }) =>
  CONTENTS.some(({ topics }) => topics.includes(taxonomyId)),
);

type Handler = (request: { use: ILibraryUse; query: Fields; params: Fields; body: Fields }) => object;

export function libraryRoutes(server: FastifyInstance, service: Service) {
  function route(method: 'GET' | 'PUT' | 'POST', path: string, answer: Handler) {
    const handler = async (request: FastifyRequest) => {
      const profileId = requireProfile(request);
      const { libraryUseByProfile } = service.state;
      const use = libraryUseByProfile.get(profileId) ?? { bookmarkedIds: [], completionById: {} };
      libraryUseByProfile.set(profileId, use);
      const { query, params, body } = request;
      return answer({ use, query: new Fields(query), params: new Fields(params), body: new Fields(body) });
    };
    server.route({ method, url: BASE + path, handler });
  }

  route('GET', '/library', ({ use, query }): LibraryHome => {
    const selected = query.list('filters', []);
    const filters = TOPICS.map(({ taxonomyId: key, name }) => ({ key, label: name, selected: selected.includes(key) }));
    const chosen = filters.filter((filter) => filter.selected).map(({ key, label }) => ({ title: label, any: [key] }));
    const sections = (chosen.length > 0 ? chosen : LIBRARY_SECTIONS).map(({ title, any }) => {
      const detailsQuery = { main: { all: [], any }, misc: { all: [], not: any } };
      const contents = findContents(new Fields(detailsQuery.main)).map((content) => describeContent(content, use));
      return {
        title,
        detailsQuery,
        hasMore: contents.length > SHOWN_IN_ROW,
        contents: contents.slice(0, SHOWN_IN_ROW),
      };
    });
    return { filters, sections };
  });

  route('GET', '/section', ({ use, query }): SectionPage => {
    const { total, data } = pageOf(findContents(query), query, 20);
    return { total, data: data.map((content) => describeContent(content, use)) };
  });

  route('GET', '/bookmark', ({ use, query }): BookmarkPage => {
    const { total, data } = pageOf(use.bookmarkedIds, query, 30);
    return { total, contents: data.map((id) => describeContent(contentById(id), use)) };
  });

  route('POST', '/bookmark/:id/toggle', ({ use, params }) => {
    const { id } = contentById(params.number('id'));
    const bookmarked = !use.bookmarkedIds.includes(id);
    use.bookmarkedIds = bookmarked ? [id, ...use.bookmarkedIds] : use.bookmarkedIds.filter((held) => held !== id);
    return { bookmarked };
  });

  route('PUT', '/:id/completion', ({ use, params, body }) => {
    const { id } = contentById(params.number('id'));
    const currentPercentage = Math.min(100, Math.max(0, body.number('percentage')));
    const maxPercentage = Math.max(currentPercentage, use.completionById[id]?.maxPercentage ?? 0);
    use.completionById[id] = { currentPercentage, maxPercentage };
    return { currentPercentage, maxPercentage };
  });

  route('GET', '/by-slug/:slug', ({ use, params }) =>
    describeContent(
      requireContent(({ slug }) => slug === params.text('slug')),
      use,
    ),
  );

  route('GET', '/model', ({ use, query }) =>
    describeContent(
      requireContent(({ id, type }) => id === query.number('modelId') && type === query.text('modelName')),
      use,
    ),
  );

  route('GET', '/:id', ({ use, params }) => describeContent(contentById(params.number('id')), use));
}

const requireContent = (isWanted: (content: IContentRecord) => boolean) =>
  found(CONTENTS.find(isWanted), 'ContentNotFound');
const contentById = (id: number) => requireContent((content) => content.id === id);

function findContents(query: Fields): IContentRecord[] {
  return CONTENTS.filter(({ topics, type }) => {
    const isTopic = (key: unknown) => topics.includes(String(key));
    return (
      query.list('all', []).every(isTopic) &&
      (!query.has('any') || query.list('any').some(isTopic)) &&
      !query.list('not', []).some(isTopic) &&
      query.list('types', [type]).includes(type)
    );
  });
}
