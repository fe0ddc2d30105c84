import { LoggerService } from 'app/config/logging/LoggerService';
import { recorded } from 'app/platform/recorder';
import { storage } from 'app/platform/storage';
import { MauticService } from 'app/services/notifications/MauticService';
import { delay } from 'app/utils/delay';
import { MauticNotificationService as crm } from './MauticNotificationService';

const ON = { push_id: 'phone', email: 'ana@exemplo.com.br', enabled: true };
const OFF = { ...ON, enabled: false };
const BRUNO = { ...ON, email: 'bruno@exemplo.com.br' };

const report = jest.spyOn(MauticService, 'notificationCallback');
const reported = () => report.mock.calls.flat();
const logIn = ({ push_id, email, enabled }: typeof ON) =>
  crm.onLogin({ userId: '1', subscriptionId: push_id, email, enabled });

beforeEach(() => {
  report.mockReset().mockResolvedValue({});
  jest.spyOn(LoggerService, 'error').mockImplementation();
});

test.each([
  ['the first login', undefined, ON, [ON], ON],
  ['nothing new', ON, ON, [], ON],
  ['notifications went off', ON, OFF, [OFF], OFF],
  ['a new subscription', ON, { ...ON, push_id: 'new' }, [{ ...ON, push_id: 'new' }], { ...ON, push_id: 'new' }],
  ['no subscription yet', undefined, { ...ON, push_id: '' }, [], undefined],
  ['another user', ON, BRUNO, [OFF, BRUNO], BRUNO],
])('what a sign-in reports to the CRM: %s', async (_case, stored, login, reports, storedAfterwards) => {
  await crm.setStorageData(stored);
  await logIn(login);
  expect(reported()).toEqual(reports);
  expect(await crm.getStorageData()).toEqual(storedAfterwards);
});

test('when the stored record cannot be read, a sign-in registers the phone again', async () => {
  await storage.set('mautic:notification-data', '{');
  await logIn(ON);
  expect(reported()).toEqual([ON]);
});

test('a sign-out switches the pushes off once, and the next one tries again only if that failed', async () => {
  await crm.setStorageData(ON);
  report.mockRejectedValueOnce(new Error('Offline'));
  for (let times = 0; times < 3; times++) await crm.onLogout();
  expect(reported()).toEqual([OFF, OFF]);
});

test('also with a full storage, a sign-out switches the pushes off', async () => {
  const full = jest.spyOn(storage, 'set').mockRejectedValue(new Error('full'));
  await logIn(ON);
  full.mockRestore();
  await crm.onLogout();
  expect(reported()).toEqual([ON, OFF]);
});

test.each([
  ['could not reach the CRM', () => report.mockRejectedValueOnce(new Error('Offline'))],
  ['could not read whose pushes to end', () => storage.set('mautic:notification-data', '{')],
])('a sign-out that %s stops all pushes to this phone until the next sign-in', async (_case, fail) => {
  const calls = () => recorded('pushClient').map(({ call }) => call);
  await crm.setStorageData(ON);
  await fail();
  await Promise.all([crm.onLogout(), logIn(BRUNO)]);
  expect(calls()).toEqual(['optOut', 'optIn']);

  // It would ask for the permission.
  await logIn({ ...BRUNO, enabled: false });
  expect(calls()).toHaveLength(2);
});

test('after a sign-out during a slow registration the pushes are off', async () => {
  report.mockImplementationOnce(() => delay(20));
  const registering = logIn(ON);
  await delay(5);
  await Promise.all([registering, logIn(ON), crm.onLogout()]);

  expect(reported()).toEqual([ON, OFF]);
  expect(await crm.getStorageData()).toBeUndefined();
});
