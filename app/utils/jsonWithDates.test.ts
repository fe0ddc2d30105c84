import { jsonWithDates } from './jsonWithDates';

test('dates come back as dates at any depth, and texts that look like one stay texts', () => {
  const value = { list: [{ at: new Date('2030-01-02T03:04:05Z') }], text: '2030-01-02T03:04:05.000Z' };
  const stored = jsonWithDates.stringify(value);
  expect(stored).toContain('"at":"__QV_SERIALIZED_DATE__2030-01-02T03:04:05.000Z"');
  expect(jsonWithDates.parse(stored)).toEqual(value);
});
