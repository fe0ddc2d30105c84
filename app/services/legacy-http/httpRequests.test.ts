import { requestDeviceInfo } from 'app/config/device/deviceInfo';
import { LoggerService } from 'app/config/logging/LoggerService';
import { fakeRemoteValues } from 'app/config/remote-config/test-support/fakeRemoteValues';
import { device } from 'app/platform/device';
import { recorded } from 'app/platform/recorder';
import { fakeHttp } from 'testing/fakeHttp';
import { httpDeleteWithNoResponseContent, httpGet, httpPost } from './httpRequests';
import { subscriptionOverlappingPayload } from './subscriptionOverlappingPayload';

const path = 'https://api.test/things';

afterEach(() => jest.restoreAllMocks());

test.each([
  [400, 'BadRequest'],
  [409, 'BadRequest'],
  [412, 'BadRequest'],
  [422, 'BadRequest'],
  [401, 'Unauthorized'],
  [403, 'InvalidRefreshToken'],
  [404, 'NotFound'],
  [418, 'UnknownServerError'],
  [500, 'UnknownServerError'],
])('status %i fails as %s, with the body', async (status, type) => {
  fakeHttp.on('GET', path, { status, json: { message: 'Nope' } });
  await expect(httpGet({ path })).rejects.toMatchObject({ type, path, statusCode: status, json: { message: 'Nope' } });
});

test.each([
  ["a firewall's page ends no session", 403, '<!doctype html><h1>Forbidden</h1>', 'UnknownServerError'],
  ["a proxy's page does not say that something is gone", 404, '\n<html>', 'UnknownServerError'],
  ['a server of ours that writes plain text ends the session', 403, 'Forbidden', 'InvalidRefreshToken'],
])('%s', async (_case, status, text, type) => {
  fakeHttp.on('GET', path, { status, text });
  await expect(httpGet({ path })).rejects.toMatchObject({ type, statusCode: status });
});

test('no reply fails as an incomplete request, without raw data', async () => {
  await expect(httpGet({ path })).rejects.toMatchObject({
    type: 'IncompleteRequest',
    statusCode: 0,
    rawData: undefined,
  });
});

test('the caller replaces and removes default headers, but not the experiment id', async () => {
  requestDeviceInfo();
  fakeRemoteValues({ ABTEST_ID: '42' });
  fakeHttp.on('GET', path, { json: {} });
  await httpGet({
    path,
    headers: { Accept: null, 'Accept-Language': 'en', 'X-Abtest-Id': 'mine', Authorization: null },
  });

  expect(fakeHttp.requests('GET', path)[0]?.headers).toEqual({
    'Content-Type': 'application/json',
    'Accept-Language': 'en',
    'X-App-Version': device.readableVersion,
    'X-Package-Version': device.packageVersion,
    'X-Abtest-Id': '42',
    Authorization: 'null',
  });
});

test.each([
  ['a record', { kept: null, left: undefined }, '{"kept":null}', 60_000],
  ['a text', 'as it is', 'as it is', 60_000],
  ['no data', undefined, undefined, 30_000],
])('body and time limit for %s', async (_case, data, body, timeoutMs) => {
  fakeHttp.on('POST', path, { json: { id: 1 } });
  expect(await httpPost({ path, data })).toEqual({ id: 1 });
  expect(fakeHttp.requests('POST', path)).toMatchObject([{ body, timeoutMs }]);
});

test('an empty reply is logged only where JSON was expected', async () => {
  const logError = jest.spyOn(LoggerService, 'error').mockImplementation();
  fakeHttp.on('DELETE', path, { status: 204 });
  fakeHttp.on('GET', path, { text: '' });

  await httpDeleteWithNoResponseContent({ path });
  expect(logError).not.toHaveBeenCalled();
  expect(await httpGet({ path })).toBeUndefined();
  expect(String(logError.mock.calls[0]?.[0])).toContain(`empty response content. Path: ${path}. Method: GET`);
});

test.each([
  [100, 100],
  [101, 99],
])('an address of %i characters is measured under %i of them, without its query', async (length, kept) => {
  const long = `${path}/`.padEnd(length, 'x');
  const search = `${long}?q=ansiedade`;
  fakeHttp.on('GET', search, { text: '[]' });
  await httpGet({ path: search });
  expect(recorded('performanceMonitor')).toMatchObject([
    { args: [{ url: long, status: 200, payloadSize: 2, attributes: { endpoint: long.slice(0, kept) } }] },
  ]);
});

test('the message about overlapping sessions shows both dates in the time zone of the phone', () => {
  const text =
    '{{lastDay}} de {{lastMonth}} às {{lastTime}}; {{availableDay}} de {{availableMonth}} às {{availableTime}}';
  const overlap = { lastAppointment: '2030-03-01T01:05:00Z', nextAvailable: '2030-03-07T12:00:00Z' };
  expect(subscriptionOverlappingPayload(text, overlap)).toBe('28 de fevereiro às 22:05; 7 de março às 09:00');
});
