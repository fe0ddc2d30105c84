import { BLACK_COLOR_BATCH, PRIMARY_COLOR_BATCH, SUCCESS_COLOR_BATCH } from './colorBatches';
import { DEFAULT_THEME } from './DEFAULT_THEME';
import { FONT_FAMILIES } from './FONT_FAMILIES';
import { transformColor } from './transformColor';

test.each([
  ['alpha alone', BLACK_COLOR_BATCH.transformValue(undefined, 0.499), 'rgba(16, 24, 32, 0.5)'],
  ['the lightest shade', transformColor('#7655E9', 1), 'rgb(255, 255, 255)'],
  ['a darker shade', transformColor('#ff0000', 0.4), 'rgb(153, 0, 0)'],
  ['less saturation', transformColor('#ff0000', undefined, undefined, 50), 'rgb(191, 64, 64)'],
  ['a colour that has an alpha', DEFAULT_THEME.Success.darkBorder.transformValue(), 'rgba(33, 208, 129, 0.2)'],
])('transforming: %s', (_case, actual, expected) => {
  expect(actual).toBe(expected);
});

test('`isLight` of a colour batch follows the brightness of its first colour', () => {
  expect([PRIMARY_COLOR_BATCH.isLight, SUCCESS_COLOR_BATCH.isLight]).toEqual([false, true]);
});

test.each([
  [350, 'Light'],
  [400, 'Regular'],
  [650, 'SemiBold'],
  [Number.NaN, 'Bold'],
])('the weight %d has the face %s', (weight, face) => {
  expect(FONT_FAMILIES.FiraSans.getVariant(weight)).toBe(`FiraSans-${face}`);
});
