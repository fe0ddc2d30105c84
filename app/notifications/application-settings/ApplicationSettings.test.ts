import { LoggerService } from 'app/config/logging/LoggerService';
import { localNotifications } from 'app/platform/localNotifications';
import { switchOs } from 'app/platform/os';
import { ApplicationSettings } from './ApplicationSettings';

const CHANNEL = { id: 'mood', name: 'Humor', importance: 5, vibrate: true };

afterEach(() => jest.restoreAllMocks());

test('gives one channel, none or all', async () => {
  await ApplicationSettings.androidCreateNotificationChannel(CHANNEL);
  const details = { id: 'mood', name: 'Humor', enabled: true };

  expect(await ApplicationSettings.getAndroidNotificationChannelsDetails('mood')).toEqual(details);
  expect(await ApplicationSettings.getAndroidNotificationChannelsDetails('other')).toBeUndefined();
  expect(await ApplicationSettings.getAndroidNotificationChannelsDetails()).toEqual([details]);
});

test('fails when the phone does not make the channel', async () => {
  jest.spyOn(localNotifications, 'createChannel').mockResolvedValue(false);
  await expect(ApplicationSettings.androidCreateNotificationChannel(CHANNEL)).rejects.toThrow('could not be created');
});

test('on iOS, asking for an Android channel gives "enabled" and logs an error', async () => {
  switchOs('ios');
  const logError = jest.spyOn(LoggerService, 'error').mockImplementation();

  expect(await ApplicationSettings.androidNotificationChannelEnabled('mood')).toBe(true);
  expect(logError).toHaveBeenCalledWith(
    new Error('Method androidNotificationChannelEnabled is only available for android'),
  );
  await expect(ApplicationSettings.checkPushPermissionAndroid()).rejects.toBeUndefined();
});
