import { fetchAndActivate } from '@react-native-firebase/remote-config';
import { remoteConfigClient } from './remoteConfigClient.vendor';

jest.mock('@react-native-firebase/remote-config', () => ({ getRemoteConfig() {}, fetchAndActivate: jest.fn() }));

test('who asks again while the first answer is still to come waits for that one', async () => {
  let answer = (_isNew: boolean) => {};
  jest.mocked(fetchAndActivate).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const secondIsAnswered = jest.fn();
  void remoteConfigClient.fetchAndActivate();
  const second = remoteConfigClient.fetchAndActivate().then(secondIsAnswered);

  await Promise.resolve();
  expect(secondIsAnswered).not.toHaveBeenCalled();
  answer(true);
  await second;
  expect(fetchAndActivate).toHaveBeenCalledTimes(1);
});
