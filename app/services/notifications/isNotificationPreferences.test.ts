import { isNotificationPreferences } from './isNotificationPreferences';

test.each([
  [{ name: 'Sessões' }, true],
  [{ name: { pt: 'Sessões' } }, false],
  [{ name: 'Sessões', subTitle: {} }, false],
])('can a category with %j be drawn? %s', (texts, expected) => {
  const categories = [{ id: 1, channels: { push: true }, ...texts }];
  expect(isNotificationPreferences({ general: { push: true, email: true }, categories })).toBe(expected);
});
