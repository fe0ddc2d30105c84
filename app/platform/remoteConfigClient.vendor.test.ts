import { fetchAndActivate } from '@react-native-firebase/remote-config';
import { remoteConfigClient } from './remoteConfigClient.vendor';

jest.mock('@react-native-firebase/remote-config', () => ({ getRemoteConfig() {}, fetchAndActivate: jest.fn() }));

test('a second try waits for the slow answer of the first, instead of asking beside it', async () => {
  jest.useFakeTimers();
  jest.mocked(fetchAndActivate).mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 6000));
    return true;
  });
  const firstTry = expect(remoteConfigClient.fetchAndActivate()).rejects.toThrow('No answer within');
  await jest.advanceTimersByTimeAsync(5000);
  await firstTry;

  const secondTry = remoteConfigClient.fetchAndActivate();
  expect(fetchAndActivate).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(1000);
  await secondTry;
  jest.useRealTimers();
});
