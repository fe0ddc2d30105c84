import { timeZoneLabel } from 'app/components/booking/timeZoneLabel';
import { layOutSlots } from './layOutSlots';

test.each([
  [4, true, '0,1,2,3 ,,,'],
  [8, true, '0,1,2,3 4,5,6,7'],
  [9, true, '0,1,2,3 4,5,6,toggle'],
  [9, false, '0,1,2,3 4,5,6,7 8,,,toggle'],
  [12, false, '0,1,2,3 4,5,6,7 8,9,10,11 ,,,toggle'],
])('%d times, collapsed %s', (count, isCollapsed, rows) => {
  expect(layOutSlots(count, isCollapsed).join(' ')).toBe(rows);
});

test.each([
  ['America/Sao_Paulo', -180, 'GMT-3 (Sao Paulo)'],
  ['UTC', -0, 'GMT0 (UTC)'],
  ['Asia/Kolkata', 330, 'GMT+5.5 (Kolkata)'],
])('the zone line of %s', (zone, offset, line) => expect(timeZoneLabel(zone, offset)).toBe(line));
