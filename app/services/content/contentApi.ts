import { Environment } from 'app/config/environment/Environment';
import type { Identifier } from 'app/services/Identifier';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { toQueryString } from 'app/utils/toQueryString';
import type { BookmarkPage, ContentSearchPage, SectionPage } from './contentPages';
import { getAuthorizationSearchContent } from './getAuthorizationSearchContent';
import type { LibraryContent } from './LibraryContent';
import type { Bookmarking, LibraryHome, SectionQuery } from './LibraryHome';

const BOOKMARKS_PER_PAGE = 30;
const SEARCH_RESULTS_PER_PAGE = 20;
const POPULAR_SEARCH_TERMS = [{ label: 'Autoconhecimento' }, { label: 'Saúde Emocional' }, { label: 'Amor próprio' }];

const address = (path: string) => `${Environment.APP_URL_API}/content${path}`;

const get = <Reply>(path: string) => VelmoriApiAdapter.get<Reply>({ path: address(path) });

/** A reply without its list is a failure, not an empty page. */
async function getWithList<Reply>(listName: keyof Reply & string, path: string): Promise<Reply> {
  const reply = await get<Reply>(path);
  if (!Array.isArray(reply?.[listName])) throw new Error(`The reply holds no list "${listName}"`);
  return reply;
}

const json = (list?: string[]) => list && JSON.stringify(list);

export const contentApi = {
  getLibrary: (filterKeys: string[] = []) =>
    getWithList<LibraryHome>('sections', filterKeys.length > 0 ? `/library?filters=${json(filterKeys)}` : '/library'),

  getContent({ all, any, not, types }: SectionQuery, skip = 0) {
    const query = toQueryString({ skip, all: json(all ?? []), any: json(any), not: json(not), types: json(types) });
    return getWithList<SectionPage>('data', `/section?${query}`);
  },

  getContentBySlug: (slug: string) => get<LibraryContent>(`/by-slug/${encodeURIComponent(slug)}`),

  getContentById: (id: Identifier) => get<LibraryContent>(`/${encodeURIComponent(id)}`),

  getContentByModel: (modelId: Identifier, modelName: string) =>
    get<LibraryContent>(`/model?${toQueryString({ modelId, modelName })}`),

  trackCompletion: (contentId: Identifier, percentage: number) =>
    VelmoriApiAdapter.put({ path: address(`/${encodeURIComponent(contentId)}/completion`), data: { percentage } }),

  toggleBookmark: (contentId: Identifier) =>
    VelmoriApiAdapter.post<{ bookmarked: boolean; permissions?: Bookmarking }>({
      path: address(`/bookmark/${encodeURIComponent(contentId)}/toggle`),
      data: {},
    }),

  listBookmarks: (skip = 0, limit = BOOKMARKS_PER_PAGE) =>
    getWithList<BookmarkPage>('contents', `/bookmark?${toQueryString({ skip, limit })}`),

  searchContent: (query: string, skip = 0, limit = SEARCH_RESULTS_PER_PAGE) =>
    VelmoriApiAdapter.post<ContentSearchPage>({
      path: `${Environment.MS_CONTENT_RECOMMENDATION_URL}/content/search`,
      data: { query, skip, limit },
      headers: { Authorization: getAuthorizationSearchContent() },
    }),

  getPopularSearchTerms: () => POPULAR_SEARCH_TERMS,
};
