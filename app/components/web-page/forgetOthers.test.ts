import { forgetOthers } from './forgetOthers';

const PAGE = 'https://site.example/orlin/?t=secret';

/** A page's storage, as far as the script needs it. */
function aStorage(items: Record<string, string>) {
  const held = new Map(Object.entries(items));
  return {
    getItem: (key: string) => held.get(key) ?? null,
    setItem: (key: string, text: string) => held.set(key, text),
    clear: () => held.clear(),
    get length() {
      return held.size;
    },
  };
}

/** Gives what the page knows afterwards, and how often it was loaded anew. */
async function visit(localStorage: ReturnType<typeof aStorage>, userId: string | undefined, page = PAGE) {
  const reload = jest.fn();
  const deleteDatabase = jest.fn(() => {
    const deletion = { onsuccess: () => {} };
    setTimeout(() => deletion.onsuccess());
    return deletion;
  });
  const databases = async () => (localStorage.getItem('talk') ? [{ name: 'talks' }] : []);
  const scope = {
    localStorage,
    sessionStorage: aStorage({}),
    indexedDB: { databases, deleteDatabase },
    location: { origin: 'https://site.example', reload },
  };
  new Function(...Object.keys(scope), forgetOthers(userId, page))(...Object.values(scope));
  await new Promise((resolve) => setTimeout(resolve, 10));
  return [localStorage.getItem('talk'), reload.mock.calls.length];
}

test.each<[string, (string | undefined)[], string | null, number]>([
  ['the same person', ['ana', 'ana'], 'Tenho medo', 0],
  ['somebody else', ['ana', 'bruno'], null, 1],
  ['a visitor after somebody', ['ana', undefined], null, 1],
  ['a visitor who has signed in', [undefined, 'ana'], 'Tenho medo', 0],
])('a page that is opened by %s', async (_case, [first, second], talk, reloads) => {
  const storage = aStorage({});
  expect(await visit(storage, first)).toEqual([null, 0]);
  storage.setItem('talk', 'Tenho medo');
  expect(await visit(storage, second, 'https://site.example/conta')).toEqual([talk, reloads]);
});

test('what nobody is known to have left is somebody else’s', async () => {
  expect(await visit(aStorage({ talk: 'Tenho medo' }), 'ana')).toEqual([null, 1]);
});
