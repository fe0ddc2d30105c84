import { quietLogger } from 'testing/quietLogger';
import { readContent, readContentPage, readLibrary } from './readContents';

const page = { total: 7, data: [{ id: 1, title: 'Sono', duration: 60 }] };

beforeEach(quietLogger);

test.each([
  ['whole', page, { total: 7, contents: page.data }],
  ['without a count', { ...page, total: null }, { total: 21, contents: page.data }],
  ['without the list, though its count promises more', { total: 50, data: null }, { total: 20, contents: [] }],
  ['with values missing', { data: [{ id: 1, title: null, rootId: null }] }, { contents: [{ id: 1, title: '' }] }],
  ['with a record that names nothing', { data: [null, { id: null }, ...page.data] }, { contents: page.data }],
])('a page %s', (_case, reply, expected) => {
  expect(readContentPage(reply, 'data', 20)).toMatchObject(expected);
});

test('an optional field of a content or an author counts as absent when its value is of another kind', () => {
  const content = { id: 1, title: 'Sono', url: 'https://site.example' };
  expect(readContent({ ...content, contents: { a: 1 }, authors: 'Ana', portraitCover: 7, duration: {} })).toEqual(
    content,
  );
  const journey = { id: 2, title: 'Calma', contents: [{ ...content, authors: {} }, { id: null }] };
  expect(readContent(journey)).toEqual({ ...journey, contents: [content] });
  const author = { id: 3, name: { first: 'Ana' }, externalUrl: 7 };
  expect(readContent({ ...content, authors: [author] })).toEqual({ ...content, authors: [{ id: 3, name: '' }] });
});

test('the library leaves out a topic without a name, and keeps a section without a title or contents', () => {
  const sleep = { key: 'sleep', label: 'Sono' };
  const home = { filters: [{ key: 'mood', label: null }, sleep], sections: [{ title: null, contents: null }] };
  expect(readLibrary(home)).toEqual({ filters: [sleep], sections: [{ title: '', contents: [] }] });
  expect(readLibrary({ filters: null, sections: null })).toEqual({ filters: [], sections: [] });
});
