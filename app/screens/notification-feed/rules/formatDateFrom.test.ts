import { formatDateFrom } from './formatDateFrom';

test.each([
  ['2030-03-10T11:59:40Z', 'agora'],
  ['2030-03-10T11:35:00Z', '25 min'],
  ['2030-03-10T06:00:00-03:00', '3 h'],
  ['2030-03-09T12:00:00Z', '1 dia'],
  ['2030-01-10T12:00:00Z', '2 meses'],
  // The phone's clock may lag behind the server's.
  ['2030-03-10T12:05:00Z', '5 min'],
])('%s reads "%s"', (date, text) => {
  expect(formatDateFrom(date, new Date('2030-03-10T12:00:00Z'))).toBe(text);
});
