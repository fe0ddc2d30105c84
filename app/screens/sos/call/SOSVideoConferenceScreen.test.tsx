import { screen } from '@testing-library/react-native';
import { SOSContext, SOSStore } from 'app/components/sos/SOSContext';
import { registerServices } from 'app/shell/registerServices';
import { OnlyScreen } from 'testing/OnlyScreen';
import { renderWithApp } from 'testing/renderWithApp';
import { settle } from 'testing/settle';
import { SOSVideoConferenceScreen } from './SOSVideoConferenceScreen';

const CALL = 'https://atendimento.exemplo.com.br/sala/1';

beforeEach(() => {
  jest.useFakeTimers();
  registerServices();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['the page that the registration named', CALL, CALL, 'call'],
  ['another page, during a call', 'https://outro.exemplo.com.br/', CALL, undefined],
  ['a page from a link, without a registration', CALL, undefined, undefined],
])('camera and microphone for %s', async (_case, url, callPage, media) => {
  const store = new SOSStore();
  store.update({ callPage });
  await renderWithApp(
    <SOSContext value={store}>
      <OnlyScreen component={SOSVideoConferenceScreen} params={{ url }} />
    </SOSContext>,
  );
  await settle(500);
  expect(screen.UNSAFE_getByType('WebPage' as never).props.media).toBe(media);
});
