import { carouselItemWidth, gridItemWidth } from 'app/components/widgets/dashboard/groupWidths';
import { checkIsSessionAboutToStart } from './checkIsSessionAboutToStart';
import { getScapedText } from './getScapedText';
import { isValidSvgUri } from './isValidSvgUri';
import { onActionWithParams } from './onActionWithParams';

test.each([
  ['an app link', 'velmori://chat', { position: 0 }, 'velmori://chat?position=0&from=home'],
  ['a query and a fragment stay', 'https://a.b/c?x=1%202#top', {}, 'https://a.b/c?x=1%202&from=home#top'],
  ['a name that is there is replaced', 'velmori://chat?from=old&x=1', {}, 'velmori://chat?x=1&from=home'],
  ['values are encoded', 'velmori://chat', { name: 'A&B =' }, 'velmori://chat?name=A%26B%20%3D&from=home'],
  ['an absent value replaces nothing', 'velmori://chat?id=7', { id: undefined }, 'velmori://chat?id=7&from=home'],
  ['no link', undefined, { id: 7 }, ''],
])('onActionWithParams: %s', (_case, action, params, link) => {
  expect(onActionWithParams(action, params, 'home')).toBe(link);
});

test.each([
  ['Fale\\nagora\\ncom alguém', 'Fale\nagora\ncom alguém'],
  [null, ''],
])('getScapedText of %j', (text, shown) => expect(getScapedText(text)).toBe(shown));

test.each([
  ['https://a.b/c/icon.SVG?v=2', true],
  ['https://a.b/icon.png?as=.svg', false],
  ['https://icon.svg', false],
  ['file:///icon.svg', false],
  [undefined, false],
])('isValidSvgUri of %s', (uri, isValid) => expect(isValidSvgUri(uri)).toBe(isValid));

test.each([
  ['2030-01-01T10:15:00Z', false],
  ['2030-01-01T10:14:59Z', true],
  ['2030-01-01T08:00:00Z', true],
  [undefined, false],
])('at 10:00, a session of %s is about to start: %s', (startsAt, expected) => {
  expect(checkIsSessionAboutToStart(startsAt, new Date('2030-01-01T10:00:00Z'))).toBe(expected);
});

test.each([
  [null, 360 / 2.3, 176],
  [1, 360, 358],
  [2.5, 144, 114],
  [0, 360, 360],
])('a group with the amount %s on a screen of 384', (amount, inCarousel, inGrid) => {
  expect([carouselItemWidth(384, amount), gridItemWidth(384, amount)]).toEqual([inCarousel, inGrid]);
});
