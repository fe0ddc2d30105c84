import { latestWins } from './latestWins';

test('only the newest request counts, until it is cancelled', () => {
  const requests = latestWins();
  const [older, newer] = [requests.next(), requests.next()];
  expect([older.aborted, newer.aborted]).toEqual([true, false]);
  requests.cancel();
  expect(newer.aborted).toBe(true);
});
