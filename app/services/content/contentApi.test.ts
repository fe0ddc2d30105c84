import { Environment } from 'app/config/environment/Environment';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { contentApi } from './contentApi';

const get = jest.spyOn(VelmoriApiAdapter, 'get').mockResolvedValue({ id: 1, sections: [], data: [], contents: [] });
const post = jest.spyOn(VelmoriApiAdapter, 'post').mockResolvedValue({ entries: [] });

test.each([
  ['/library', () => contentApi.getLibrary([])],
  ['/library?filters=["a","b"]', () => contentApi.getLibrary(['a', 'b'])],
  [
    '/section?skip=0&all=%5B%22a%22%5D&types=%5B%22audio%22%5D',
    () => contentApi.getContent({ types: ['audio'], all: ['a'] }),
  ],
  ['/section?skip=20&all=%5B%5D&any=%5B%22a%22%5D', () => contentApi.getContent({ any: ['a'] }, 20)],
  ['/by-slug/..%2F..%2Fprofile%3Fa%3D1', () => contentApi.getContentBySlug('../../profile?a=1')],
  ['/7%2Fcompletion', () => contentApi.getContentById('7/completion')],
  ['/model?modelId=1%26b%3D2&modelName=media', () => contentApi.getContentByModel('1&b=2', 'media')],
  ['/bookmark?skip=0&limit=30', () => contentApi.listBookmarks()],
])('asks for %s', async (path, call) => {
  await call();
  expect(get).toHaveBeenLastCalledWith({ path: `${Environment.APP_URL_API}/content${path}` });
});

test.each([
  ['the library', get, () => contentApi.getLibrary()],
  ['a section', get, () => contentApi.getContent({})],
  ['the bookmarks', get, () => contentApi.listBookmarks()],
  ['the search', post, () => contentApi.searchContent('')],
])('%s without a list is a failure', async (_case, request, call) => {
  request.mockResolvedValueOnce({});
  await expect(call()).rejects.toThrow('no list');
});

test("the search goes to its own service, with that service's token", async () => {
  await contentApi.searchContent('sono');
  expect(post).toHaveBeenCalledWith({
    path: `${Environment.MS_CONTENT_RECOMMENDATION_URL}/content/search`,
    data: { query: 'sono', skip: 0, limit: 20 },
    headers: { Authorization: Environment.TOKEN_MS_CONTENT_RECOMMENDATION },
  });
});
