import { drawableCategories } from './drawableCategories';
import { isNotificationPreferences } from './isNotificationPreferences';

test.each([
  ['whole', {}, true],
  ['without subjects', { subCategories: null }, true],
  ['without a subtitle', { subTitle: null }, true],
  ['without a name', { name: null }, false],
  ['with a name in languages', { name: { pt: 'Sessões' } }, false],
  ['without channels', { channels: null }, false],
])('a category %s is kept, and drawn if it can be', (_case, fields, isDrawn) => {
  const categories = [{ id: 1, name: 'Sessões', channels: { push: true }, ...fields }];
  expect(isNotificationPreferences({ general: { push: true, email: true }, categories })).toBe(true);
  expect(drawableCategories(categories as never)).toHaveLength(isDrawn ? 1 : 0);
});
