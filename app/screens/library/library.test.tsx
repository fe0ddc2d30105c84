import { fireEvent, screen } from '@testing-library/react-native';
import { NavigationService } from 'app/navigation/NavigationService';
import { contentApi } from 'app/services/content/contentApi';
import type { SessionUser } from 'app/services/session/SessionUser';
import { LibraryThunks } from 'app/store/library/LibraryThunks';
import { delay } from 'app/utils/delay';
import { aContent } from 'testing/aContent';
import { quietLogger } from 'testing/quietLogger';
import { perform, press, renderNavigation } from 'testing/renderNavigation';
import { settle } from 'testing/settle';
import { NotLoaded } from './NotLoaded';

const getLibrary = jest.spyOn(contentApi, 'getLibrary');
const getContent = jest.spyOn(contentApi, 'getContent');
const listBookmarks = jest.spyOn(contentApi, 'listBookmarks');

const HOME = {
  filters: [{ key: 'sleep', label: 'Sono' }],
  sections: [{ title: 'Para hoje', hasMore: false, contents: [aContent()] }],
};
const SECTION = { title: 'Sono', mainQuery: { all: ['sleep'] } };

async function open(route: string, params?: object) {
  const app = await renderNavigation({ userId: 'ana' } as SessionUser);
  await perform(() => NavigationService.navigate(route, params));
  return app;
}

beforeEach(() => {
  jest.useFakeTimers();
  quietLogger();
  getLibrary.mockReset().mockResolvedValue(HOME);
  getContent.mockReset().mockResolvedValue({ total: 1, data: [aContent()] });
  listBookmarks.mockReset().mockResolvedValue({ total: 1, contents: [aContent()] });
});
afterEach(() => jest.useRealTimers());

test.each([
  ['the home', 'LIBRARY_HOME', {}, getLibrary],
  ['the bookmarks', 'bookmark-page', { screen: 'content-bookmark' }, listBookmarks],
])('with the error dialog closed, %s still says that the load failed', async (_case, route, params, load) => {
  load.mockRejectedValueOnce(new Error('down'));
  await open(route, params);
  expect(screen.UNSAFE_queryByType(NotLoaded)).toBeNull();
  await perform(() => fireEvent.press(screen.getByTestId('ErrorModal-backdrop', { includeHiddenElements: true })));
  // The dialog of the bookmarks leads to the library's home.
  if (route !== 'LIBRARY_HOME') await perform(NavigationService.goBack);

  expect(screen.getByText('Não conseguimos carregar')).toBeTruthy();
  await press('Tentar de novo');
  expect(screen.getByText('Conteúdo 1')).toBeTruthy();
});

test('the sections of the former filters do not come back while the new ones load', async () => {
  await open('LIBRARY_HOME');
  getLibrary.mockImplementation(() => delay(3000).then(() => HOME));
  await perform(() => fireEvent.press(screen.getByRole('checkbox', { name: 'Sono' })));
  expect(screen.queryByText('Para hoje')).toBeNull();
  await settle(2000);
  expect(screen.getByText('Para hoje')).toBeTruthy();
});

test('a section without contents says so', async () => {
  getContent.mockResolvedValue({ total: 0, data: [] });
  await open('LIBRARY_SECTION', SECTION);
  expect(screen.getByText('Ainda não há conteúdos nesta seção.')).toBeTruthy();
});

test("a late answer for the library's home does not empty an open section", async () => {
  const { store } = await open('LIBRARY_SECTION', SECTION);
  await perform(() => store.dispatch(LibraryThunks.loadLibrary()));
  expect(screen.getByText('Conteúdo 1')).toBeTruthy();
});
