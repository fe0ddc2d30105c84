import { compareVersions } from './compareVersions';

test.each([
  ['1.9.0', '1.10.0'],
  ['14.4.9', '14.5'],
  [28, '28.0.1'],
  ['2.0.0-beta', '2.0.0'],
  ['2.0.0-beta', '2.0.0-beta.1'],
  ['2.0.0-beta.2', '2.0.0-beta.11'],
  ['2.0.0-9', '2.0.0-alpha'],
])('%s comes before %s', (earlier, later) => {
  expect([compareVersions(earlier, later), compareVersions(later, earlier)]).toEqual([-1, 1]);
});

test('missing parts and build data make no difference', () => {
  expect(compareVersions('15.0', '15.0.0+7')).toBe(0);
});

test('refuses what is no version', () => {
  expect(() => compareVersions('latest', '1.0.0')).toThrow('Not a version');
});
