/*
 * Checks which stored homes `fits` accepts: a banner may hold a list as its `data`, while a row of
 * contents needs a list in `contentIds`.
 */
import { DashboardWidgetTypesName } from 'app/services/dashboard/DashboardWidgetTypesName';
import { DashboardPersistConfig } from './DashboardPersistConfig';

test.each([
  ['a list as the data of another widget', { type: 'banner', data: [] }, true],
  [
    'a row of contents without a list of ids',
    { type: DashboardWidgetTypesName.Content, data: { contentIds: 7 } },
    false,
  ],
])('a stored home with %s', (_case, widget, isKept) => {
  const layout = { header: { widgets: [] }, body: { widgets: [widget] } };
  expect(DashboardPersistConfig.fits({ layout })).toBe(isKept);
});
