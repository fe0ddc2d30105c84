import { screen } from '@testing-library/react-native';
import { SOSContext, SOSStore } from 'app/components/sos/SOSContext';
import { registerServices } from 'app/shell/registerServices';
import { helpInSight } from 'app/store/helpInSight';
import { OnlyScreen } from 'testing/OnlyScreen';
import { renderWithApp } from 'testing/renderWithApp';
import { settle } from 'testing/settle';
import { SOSVideoConferenceScreen } from './SOSVideoConferenceScreen';

const CALL = 'https://atendimento.exemplo.com.br/sala/1';

beforeAll(() => {
  jest.useFakeTimers();
  registerServices();
});

async function open(url: string, callPage?: string) {
  const store = new SOSStore();
  store.update({ callPage });
  const view = await renderWithApp(
    <SOSContext value={store}>
      <OnlyScreen component={SOSVideoConferenceScreen} params={{ url }} />
    </SOSContext>,
  );
  await settle(500);
  return view;
}

test.each([
  ['the page that the registration named', CALL, CALL, 'call'],
  ['another page, during a call', 'https://outro.exemplo.com.br/', CALL, undefined],
  ['a page from a link, without a registration', CALL, undefined, undefined],
])('camera and microphone for %s', async (_case, url, callPage, media) => {
  await open(url, callPage);
  expect(screen.UNSAFE_getByType('WebPage' as never).props.media).toBe(media);
});

test('the end of a refused session waits for the end of the call', async () => {
  const { unmount } = await open(CALL, CALL);
  const signOut = jest.fn();
  helpInSight.afterwards(signOut);
  expect(signOut).not.toHaveBeenCalled();
  unmount();
  await settle(1000);
  expect(signOut).toHaveBeenCalledTimes(1);
});
