import { act, renderHook } from '@testing-library/react-native';
import { fakeRemoteValues } from 'app/config/remote-config/test-support/fakeRemoteValues';
import { switchOs } from 'app/platform/os';
import { recorded } from 'app/platform/recorder';
import { systemAlert } from 'app/platform/systemAlert';
import { useOpenStore } from './useOpenStore';

test.each([
  ['android', [['https://store.example/app']], undefined],
  ['ios', [], 'Não conseguimos abrir a loja'],
] as const)('on %s its own store page is opened, or an alert says that it cannot be', async (name, opened, alert) => {
  switchOs(name);
  fakeRemoteValues({ GOOGLE_PLAY_STORE_URL: 'https://store.example/app', APPLE_APP_STORE_URL: 'unknown://app' });
  const { result } = renderHook(useOpenStore);
  await act(result.current);

  expect(recorded('urlOpener').map(({ args }) => args)).toEqual(opened);
  expect(systemAlert.current()?.title).toBe(alert);
});
