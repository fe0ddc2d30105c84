import { act, screen } from '@testing-library/react-native';
import { currentRoute } from 'app/navigation/currentRoute';
import { SOSRoutes } from 'app/navigation/routes/sos';
import { registerServices } from 'app/shell/registerServices';
import { cover } from 'app/utils/cover';
import { renderWithApp } from 'testing/renderWithApp';
import { settle } from 'testing/settle';
import { SOSContext, SOSStore } from './SOSContext';
import { SOSWatcher } from './SOSWatcher';

beforeAll(() => {
  jest.useFakeTimers();
  registerServices();
});

const notice = () => screen.queryByText('Seu atendimento emergencial começou!');

test.each([
  ['leaves the call', () => currentRoute.set(SOSRoutes.Home)],
  ['is in a session over it', () => void cover.raise()],
])('whoever %s while a professional waits there is told', async (_case, leave) => {
  const store = new SOSStore();
  await renderWithApp(
    <SOSContext value={store}>
      <SOSWatcher />
    </SOSContext>,
    { route: SOSRoutes.CallModal },
  );
  act(() => store.update({ serviceStatus: 'ongoing', professional: 'waiting' }));
  await settle(1000);
  expect(notice()).toBeNull();

  act(leave);
  await settle(1000);
  expect(notice()).toBeOnTheScreen();
});
