import { fakeHttp } from 'testing/fakeHttp';
import { sendRequest } from './sendRequest';
import { serverNow } from './serverClock';

const MINUTE_MS = 60_000;

test.each([
  ['15 minutes fast', 15 * MINUTE_MS, 0],
  ['15 minutes slow', -15 * MINUTE_MS, 0],
  ['right, and the answer takes six seconds', 0, 6000],
])("a phone's clock is %s", async (_case, aheadMs, tripMs) => {
  jest.useFakeTimers({ now: Date.parse('2030-03-12T18:00:00Z') + aheadMs });
  const trueTime = () => Date.now() - aheadMs;
  fakeHttp.on('POST', '/cart', () => {
    const date = new Date(trueTime()).toUTCString();
    jest.setSystemTime(Date.now() + tripMs);
    return { date };
  });
  await sendRequest({ method: 'POST', url: 'https://api.test/cart' });
  expect(Math.abs(serverNow() - trueTime())).toBeLessThanOrEqual(1000);
});

test('an answer that a cache may have kept tells nothing of the time', async () => {
  jest.useFakeTimers();
  const before = serverNow();
  fakeHttp.on('GET', '/cart', { date: new Date(before - MINUTE_MS).toUTCString() });
  await sendRequest({ method: 'GET', url: 'https://api.test/cart' });
  expect(serverNow()).toBe(before);
});
