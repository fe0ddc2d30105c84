import type { BookmarkPage, SectionPage } from 'app/services/content/contentPages';
import type { Bookmarking, LibraryHome } from 'app/services/content/LibraryHome';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { requireProfile } from 'local-service/credentials/requireProfile';
import { CONTENTS, type IContentRecord, LIBRARY_SECTIONS } from 'local-service/data/contents';
import type { ILibraryUse } from 'local-service/data/libraryUse';
import { PROFESSIONAL_REASONS } from 'local-service/data/taxonomy';
import { Fields } from 'local-service/http/Fields';
import { found } from 'local-service/http/found';
import { pageOf } from 'local-service/http/pageOf';
import { Refusal } from 'local-service/http/Refusal';
import { describeContent, MODEL_NAMES } from 'local-service/rules/describeContent';
import type { Service } from 'local-service/Service';

const BASE = '/main/content';
const SHOWN_IN_ROW = 6;
const SECTION_PAGE_SIZE = 12;
const TOPICS = PROFESSIONAL_REASONS.filter(({ taxonomyId }) =>
  CONTENTS.some(({ topics }) => topics.includes(taxonomyId)),
);

type Handler = (request: {
  use: ILibraryUse;
  bookmarking: Bookmarking;
  query: Fields;
  params: Fields;
  body: Fields;
}) => object;

export function libraryRoutes(server: FastifyInstance, service: Service) {
  function route(method: 'GET' | 'PUT' | 'POST', path: string, answer: Handler) {
    const handler = async (request: FastifyRequest) => {
      const profileId = requireProfile(request);
      const { accounts, libraryUseByProfile } = service.state;
      const use = libraryUseByProfile.get(profileId) ?? { bookmarkedIds: [], completionById: {} };
      libraryUseByProfile.set(profileId, use);
      const isVisitor = !accounts.some(({ profile }) => profile.profileId === profileId);
      const bookmarking = isVisitor ? { nextBookmarkError: { message: 'InvalidUser' } } : {};
      const { query, params, body } = request;
      return answer({ use, bookmarking, query: new Fields(query), params: new Fields(params), body: new Fields(body) });
    };
    server.route({ method, url: BASE + path, handler });
  }

  route('GET', '/library', ({ use, query, bookmarking }): LibraryHome => {
    const selected = query.list('filters', []);
    const filters = TOPICS.map(({ taxonomyId: key, name }) => ({ key, label: name, selected: selected.includes(key) }));
    const chosen: typeof LIBRARY_SECTIONS = filters
      .filter((filter) => filter.selected)
      .map(({ key, label }) => ({ title: label, theme: 'calm', any: [key] }));
    const sections = (chosen.length > 0 ? chosen : LIBRARY_SECTIONS).map(({ any, types, ...look }) => {
      const detailsQuery = { main: { all: [], any, types }, misc: any && { all: [], not: any } };
      const contents = findContents(new Fields(detailsQuery.main)).map((content) => describeContent(content, use));
      return {
        ...look,
        detailsQuery,
        hasMore: contents.length > SHOWN_IN_ROW,
        contents: contents.slice(0, SHOWN_IN_ROW),
      };
    });
    return { filters, sections, permissions: { bookmarking } };
  });

  route('GET', '/section', ({ use, query }): SectionPage => {
    const { total, data } = pageOf(findContents(query), query, SECTION_PAGE_SIZE);
    return { total, data: data.map((content) => describeContent(content, use)) };
  });

  route('GET', '/bookmark', ({ use, query }): BookmarkPage => {
    const { total, data } = pageOf(use.bookmarkedIds, query, 30);
    return { total, contents: data.map((id) => describeContent(contentById(id), use)) };
  });

  route('POST', '/bookmark/:id/toggle', ({ use, params, bookmarking }) => {
    if (bookmarking.nextBookmarkError) throw new Refusal(400, 'InvalidUser', 'Entre na sua conta para favoritar.');
    const { id } = contentById(params.number('id'));
    const bookmarked = !use.bookmarkedIds.includes(id);
    use.bookmarkedIds = bookmarked ? [id, ...use.bookmarkedIds] : use.bookmarkedIds.filter((held) => held !== id);
    return { bookmarked, permissions: bookmarking };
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
      requireContent(({ id, type }) => id === query.number('modelId') && MODEL_NAMES[type] === query.text('modelName')),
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
