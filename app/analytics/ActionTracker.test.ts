import { getRemoteConfigValue } from 'app/config/remote-config/getRemoteConfigValue';
import { advertisingEvents } from 'app/platform/advertisingEvents';
import { engagement } from 'app/platform/engagement';
import { productAnalytics } from 'app/platform/productAnalytics';
import { recorded } from 'app/platform/recorder';
import { ActionTracker } from './ActionTracker';
import { createActionTracker } from './createActionTracker';

jest.mock('app/config/remote-config/getRemoteConfigValue');
const setBlackList = (value: unknown) => (getRemoteConfigValue as jest.Mock).mockReturnValue(value);

const INSIDER = ['engagement.sendEvent'];
const FIREBASE = ['productAnalytics.logEvent'];
const FACEBOOK = ['advertisingEvents.logEvent', 'advertisingEvents.flush'];

const calls = () => recorded().map(({ door, call }) => `${door}.${call}`);
const listOfJsonLength = (length: number) => ['x'.repeat(length - '[""]'.length)];

beforeEach(() => setBlackList([]));
afterEach(() => jest.restoreAllMocks());

test.each([
  ['no handler', 'at_home', {}, undefined, [...INSIDER, ...FIREBASE]],
  ['advertising only', 'at_home', {}, 'facebook', FACEBOOK],
  ['32 characters', 'a'.repeat(32), {}, 'all', [...INSIDER, ...FIREBASE, ...FACEBOOK]],
  ['33 characters', 'a'.repeat(33), {}, 'all', []],
  ['a dash in the name', 'at_home-card', {}, 'all', []],
  ['a list of 100 characters', 'at_home', { ids: listOfJsonLength(100) }, 'firebase', [...INSIDER, ...FIREBASE]],
  ['a list of 101 characters', 'at_home', { ids: listOfJsonLength(101) }, 'all', INSIDER],
] as const)('who receives an event, in order: %s', (_case, name, params, handler, expected) => {
  ActionTracker.trackNamed(name, params, { handler });
  expect(calls()).toEqual(expected);
});

test.each([
  ['a pattern that matches', ['^at_search', '^at_home'], false],
  ['a pattern that matches elsewhere only', ['^home'], true],
  ['a broken pattern before one that matches', ['(', 'home'], false],
  ['entries that are no patterns', ['(', null, []], true],
  ['no list', 'at_home', true],
])('black list: %s', (_case, blackList, isSent) => {
  setBlackList(blackList);
  ActionTracker.track({ scope: 'home', item: 'card' });
  expect(calls().length > 0).toBe(isSent);
});

test('a tracker sends its event with the overrides of one call; only the engagement service gets lists', () => {
  const track = createActionTracker({ scope: 'search', subscope: 'results', item: 'card', interaction: 'click' });
  track({ tags: ['a', 'b'], interaction: 'mine' }, { subscope: '', interaction: 'option-click' });
  track({ interaction: 'mine' }, { interaction: undefined });
  track();

  expect(recorded('productAnalytics').map(({ args }) => args)).toStrictEqual([
    ['at_search_card', { tags: '["a","b"]', interaction: 'option-click' }],
    ['at_search_results_card', {}],
    ['at_search_results_card', { interaction: 'click' }],
  ]);
  expect(recorded('engagement')[0]?.args[1]).toMatchObject({ tags: { kind: 'list', value: ['a', 'b'] } });
});

test('the caller gets no error when services fail, and the other services still get the event', () => {
  const fail = () => {
    throw new Error('down');
  };
  jest.spyOn(engagement, 'sendEvent').mockImplementation(fail);
  jest.spyOn(productAnalytics, 'logEvent').mockRejectedValue(new Error('down'));
  jest.spyOn(advertisingEvents, 'flush').mockImplementation(fail);

  ActionTracker.track({ scope: 'home' }, { handler: 'all' });
  expect(calls()).toEqual(['advertisingEvents.logEvent']);
});
