import { getYouTubeVideoId } from './getYouTubeVideoId';
import { mergerUrlWithToken } from './mergerUrlWithToken';
import { urlHostnameIsValid } from './urlHostnameIsValid';
import { hasCome, readPath } from './useSelectorWithPaths';

const ID = 'aB3_dE-5gH7';

test.each([
  [`https://www.youtube.com/watch?v=${ID}&t=4`, ID],
  [`https://youtu.be/${ID}?si=x`, ID],
  [`https://www.youtube.com/embed/${ID}#start`, ID],
  [`https://www.youtube.com/watch?feature=share&v=${ID}`, ID],
  [`https://youtu.be/${ID}x`, null],
  ['https://videos.example/12345678901', null],
  [undefined, null],
])('the video id of %s', (url, id) => {
  expect(getYouTubeVideoId(url)).toBe(id);
});

test.each([
  ['https://site.example/conta', true],
  ['https://br.site.example/conta?a=1', true],
  ['http://site.example/conta', false],
  ['https://site.example:8443/', false],
  ['https://app.site.example/', false],
  ['https://site.example.outro.example/', false],
  ['https://site.example:1@outro.example/', false],
  ['https://site.example\\@outro.example/', false],
  ['blob:https://site.example/1', false],
  ['site.example', false],
  [undefined, false],
])('%s may get the token: %s', (url, expected) => {
  expect(urlHostnameIsValid(url, ['https://site.example', 'https://br.site.example/web'])).toBe(expected);
});

test('an address that already has a token gets the new one instead, and keeps its other parameters', () => {
  const url = 'https://site.example/senha/?webview=true&token=old&a=1#fim';
  expect(mergerUrlWithToken({ url, token: 'x&y' })).toBe(
    'https://site.example/senha/?webview=true&token=x%26y&a=1#fim',
  );
});

test.each([
  ['account.profile.id', 42],
  ['account.plans[].planId|join:,', '7,9'],
  ['account.nothing[].planId|join:,', ''],
  ['account.nothing.id', undefined],
  ['account.profile', undefined],
])('the store path %s', (path, expected) => {
  expect(readPath({ account: { profile: { id: 42 }, plans: [{ planId: 7 }, {}, { planId: 9 }] } }, path)).toBe(
    expected,
  );
});

test.each([
  ['account.profile.id', false],
  ['account.user.id', true],
  ['account.plans[].planId|join:,', true],
  ['account.others[].planId|join:,', false],
])('the store has the value at %s: %s', (path, expected) => {
  expect(hasCome({ account: { profile: null, user: { id: 0 }, plans: [] } }, path)).toBe(expected);
});
