import { act } from '@testing-library/react-native';
import { currentRoute } from 'app/navigation/currentRoute';
import type { AccountProfile } from 'app/services/account/AccountProfile';
import { ProfileActionCreators } from 'app/store/account/accountActionCreators';
import { renderWithApp } from 'testing/renderWithApp';
import { settle } from 'testing/settle';
import { usePersonalAlert } from './usePersonalAlert';

const callback = jest.fn();

function Prompt() {
  usePersonalAlert({
    scheduleId: 'prompt',
    active: true,
    priority: 1,
    config: { mode: 'custom', immediatelyDone: true, callback },
    conflict: { behavior: 'delay', seconds: 1 },
    conditions: [{ type: 'screens', screens: ['home'] }],
  });
  return null;
}

test('a prompt that still waits for one person does not show to the next, who gets only their own', async () => {
  jest.useFakeTimers();
  const user = { userId: 'ana', email: 'ana@exemplo.com.br', displayName: 'Ana Ribeiro' };
  const { store } = await renderWithApp(<Prompt />, { user });
  for (const profileId of [1, 2]) {
    act(() => void store.dispatch(ProfileActionCreators.getAccountData({ profileId } as AccountProfile)));
    await settle(1000);
  }
  act(() => currentRoute.set('home'));
  for (const _turn of [1, 2]) await settle(60_000);

  expect(callback).toHaveBeenCalledTimes(1);
});
