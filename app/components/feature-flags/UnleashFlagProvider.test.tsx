import { act, render } from '@testing-library/react-native';
import { Environment } from 'app/config/environment/Environment';
import { flagProxy } from 'app/platform/flagProxy';
import { storage } from 'app/platform/storage';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { UnleashFlagProvider } from './UnleashFlagProvider';

const signedOut = { session: {}, subscriptions: {}, corporateSubscriptions: {} };
const signedIn = {
  session: { data: { userId: 'u1', email: 'ana@exemplo.com.br' } },
  subscriptions: { data: [{ planId: '1', status: 'active' }] },
  corporateSubscriptions: {
    data: [
      { planId: '2', status: 'active', plan: { type: 'corporate_subscription' } },
      { planId: '3', status: 'incomplete', plan: { type: 'corporate_subscription' } },
    ],
  },
};

function mount(isProduction: boolean) {
  jest.spyOn(Environment, 'isProduction').mockReturnValue(isProduction);
  const start = jest.spyOn(flagProxy, 'start').mockImplementation();
  const updateContext = jest.spyOn(flagProxy, 'updateContext').mockImplementation();
  const store = legacy_createStore((_state, { type }) => ({ account: type === 'SIGN_IN' ? signedIn : signedOut }));
  render(
    <Provider store={store}>
      <UnleashFlagProvider />
    </Provider>,
  );
  return { store, start, updateContext };
}

afterEach(() => jest.restoreAllMocks());

test('outside production the proxy hears nothing', () => {
  const { start, updateContext } = mount(false);
  expect(start).not.toHaveBeenCalled();
  expect(updateContext).not.toHaveBeenCalled();
});

test('in production the proxy starts once, knowing the user, and follows the user and the active plans', () => {
  const { store, start, updateContext } = mount(true);
  act(() => void store.dispatch({ type: 'SIGN_IN' }));

  expect(start).toHaveBeenCalledTimes(1);
  expect(start.mock.invocationCallOrder[0]).toBeGreaterThan(updateContext.mock.invocationCallOrder[0] ?? Infinity);
  expect(updateContext.mock.calls.map(([context]) => context)).toMatchObject([
    { userId: undefined, properties: { email: '', hasActiveCorporatePlan: 'false', planIds: '' } },
    { userId: 'u1', properties: { email: 'ana@exemplo.com.br', hasActiveCorporatePlan: 'true', planIds: '1,2' } },
  ]);
});

test("the client's storage gives back what was saved, and nothing for a damaged item", async () => {
  const items = mount(true).start.mock.calls[0]?.[0].storage;
  await items?.save('repo', [{ name: 'a' }]);
  await storage.set('damaged', '{');

  expect(await items?.get('repo')).toEqual([{ name: 'a' }]);
  expect(await items?.get('damaged')).toBeUndefined();
});
