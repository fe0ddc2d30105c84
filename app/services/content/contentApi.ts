import { Environment } from 'app/config/environment/Environment';
import type { Identifier } from 'app/services/Identifier';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { toQueryString } from 'app/utils/toQueryString';
import type { BookmarkPage, ContentSearchEntry, ContentSearchPage, SectionPage } from './contentPages';
import { getAuthorizationSearchContent } from './getAuthorizationSearchContent';
import type { Bookmarking, SectionQuery } from './LibraryHome';
import { readContent, readContentPage, readLibrary } from './readContents';

const BOOKMARKS_PER_PAGE = 30;
const SEARCH_RESULTS_PER_PAGE = 20;
const POPULAR_SEARCH_TERMS = [{ label: 'Autoconhecimento' }, { label: 'Saúde Emocional' }, { label: 'Amor próprio' }];

const address = (path: string) => `${Environment.APP_URL_API}/content${path}`;

const get = (path: string) => VelmoriApiAdapter.get({ path: address(path) });

const json = (list?: string[]) => list && JSON.stringify(list);

export const contentApi = {
  getLibrary: (filterKeys: string[] = []) =>
    get(filterKeys.length > 0 ? `/library?filters=${json(filterKeys)}` : '/library').then(readLibrary),

  async getContent({ all, any, not, types }: SectionQuery, skip = 0): Promise<SectionPage> {
    const query = toQueryString({ skip, all: json(all ?? []), any: json(any), not: json(not), types: json(types) });
    const { contents, total } = readContentPage(await get(`/section?${query}`), 'data', skip);
    return { data: contents, total };
  },

  getContentBySlug: (slug: string) => get(`/by-slug/${encodeURIComponent(slug)}`).then(readContent),

  getContentById: (id: Identifier) => get(`/${encodeURIComponent(id)}`).then(readContent),

  getContentByModel: (modelId: Identifier, modelName: string) =>
    get(`/model?${toQueryString({ modelId, modelName })}`).then(readContent),

  trackCompletion: (contentId: Identifier, percentage: number) =>
    VelmoriApiAdapter.put({ path: address(`/${encodeURIComponent(contentId)}/completion`), data: { percentage } }),

  toggleBookmark: (contentId: Identifier) =>
    VelmoriApiAdapter.post<{ bookmarked: boolean; permissions?: Bookmarking }>({
      path: address(`/bookmark/${encodeURIComponent(contentId)}/toggle`),
      data: {},
    }),

  listBookmarks: async (skip = 0, limit = BOOKMARKS_PER_PAGE): Promise<BookmarkPage> =>
    readContentPage(await get(`/bookmark?${toQueryString({ skip, limit })}`), 'contents', skip),

  async searchContent(query: string, skip = 0, limit = SEARCH_RESULTS_PER_PAGE): Promise<ContentSearchPage> {
    const reply = await VelmoriApiAdapter.post({
      path: `${Environment.MS_CONTENT_RECOMMENDATION_URL}/content/search`,
      data: { query, skip, limit },
      headers: { Authorization: getAuthorizationSearchContent() },
    });
    const { contents, total } = readContentPage<ContentSearchEntry>(reply, 'entries', skip);
    return { entries: contents, total };
  },

  getPopularSearchTerms: () => POPULAR_SEARCH_TERMS,
};
