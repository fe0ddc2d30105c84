import { delay } from './delay';
import { TimeLimitError, withTimeLimit } from './withTimeLimit';

jest.useFakeTimers();

test('gives an answer that comes in time, and stops waiting for one that does not', async () => {
  const outcomes = Promise.allSettled(
    [99, 101].map((ms) =>
      withTimeLimit(
        delay(ms).then(() => ms),
        100,
      ),
    ),
  );
  await jest.advanceTimersByTimeAsync(200);
  expect(await outcomes).toMatchObject([{ value: 99 }, { reason: expect.any(TimeLimitError) }]);
});
