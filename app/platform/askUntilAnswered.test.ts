import { fakePhone } from 'testing/fakePhone';
import { askUntilAnswered } from './askUntilAnswered';

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.clearAllTimers());

test('it asks after growing pauses, until it is answered', async () => {
  const ask = jest.fn().mockResolvedValue(false);
  void askUntilAnswered(ask);
  await pass(13_999);
  expect(ask).toHaveBeenCalledTimes(2);

  ask.mockResolvedValue(true);
  await pass(1);
  await pass(600_000);
  expect(ask).toHaveBeenCalledTimes(3);
});

test.each([
  ['the connection returns', () => [false, true].map((reachable) => fakePhone.setNetwork({ reachable }))],
  ['the app comes back', () => (['background', 'foreground'] as const).map(fakePhone.setActivity)],
])('it asks at once when %s, and soon once more, until it is answered', async (_case, comeBack) => {
  const ask = jest.fn().mockResolvedValue(false);
  void askUntilAnswered(ask);
  await pass(100_000);
  ask.mockClear();

  comeBack();
  await pass(0);
  expect(ask).toHaveBeenCalledTimes(1);
  ask.mockResolvedValue(true);
  await pass(4_000);
  expect(ask).toHaveBeenCalledTimes(2);

  comeBack();
  await pass(0);
  expect(ask).toHaveBeenCalledTimes(2);
});
