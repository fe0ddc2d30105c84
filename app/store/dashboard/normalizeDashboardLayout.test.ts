import { normalizeDashboardLayout } from './normalizeDashboardLayout';

test("the start of a widget's session gets a time zone, whether it is in `startsAt` or in `day`", () => {
  const start = '2030-03-05T18:00:00';
  const widget = { id: 1, type: 'any', data: { tag: 'x', appointment: { id: 7, startsAt: start, day: start } } };
  expect(normalizeDashboardLayout({ body: { widgets: [widget] } }).body.widgets).toEqual([
    { ...widget, data: { tag: 'x', appointment: { id: 7, startsAt: `${start}Z`, day: `${start}Z` } } },
  ]);
});
