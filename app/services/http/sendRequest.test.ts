import { fakeHttp } from 'testing/fakeHttp';
import { sendRequest } from './sendRequest';

test.each([
  ['professionals/..', false],
  ['contents/./play', false],
  ['contents/%2E%2e?full=1', false],
  ['contents/v1..2', true],
  ['search?text=/../', true],
])('is "%s" sent? %s', async (path, isSent) => {
  await sendRequest({ method: 'GET', url: `https://api.test/${path}` }).catch(() => {});
  expect(fakeHttp.requests()).toHaveLength(Number(isSent));
});
