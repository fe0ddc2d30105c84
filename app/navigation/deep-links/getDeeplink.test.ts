import { Deeplinks } from './Deeplinks';
import { getDeeplink } from './getDeeplink';

test.each<[string, Parameters<typeof getDeeplink>, string]>([
  ['an old prefix', ['velmori://velmori/main/home'], 'main/home'],
  ['an emptied last segment', [Deeplinks.Invite, { type: 'b2b', referralCode: 'X' }], 'auth/signup/b2b/X/'],
  ['an emptied middle segment', [Deeplinks.CoordinatedCare, { tab: 'a' }], 'journeys/coordinatedCare/a'],
  ['a missing required parameter', [Deeplinks.Reschedule], 'reschedule/:slug'],
  [
    'a key in another case, and a value that must stay one segment',
    [Deeplinks.Journey, { contentid: 'a/b c' }],
    'journey/a%2Fb%20c',
  ],
  ['a key that only begins like a parameter', [Deeplinks.Content, { content: 'x', contentId: 1 }], 'content/1/'],
  [
    'query values, set or not',
    [Deeplinks.Webview, {}, { url: 'https://a.b/?c', title: null }],
    'webview?url=https%3A%2F%2Fa.b%2F%3Fc&title=',
  ],
  ['a link with a query of its own', ['velmori://library?a=1', {}, { b: 2 }], 'library?a=1&b=2'],
])('filling in a link: %s', (_case, args, expected) => {
  expect(getDeeplink(...args)).toBe(`velmori://${expected}`);
});

test('an empty link throws', () => {
  expect(() => getDeeplink('')).toThrow('Link is required');
});
