import { act, fireEvent, screen } from '@testing-library/react-native';
import { NavigationService } from 'app/navigation/NavigationService';
import { storage } from 'app/platform/storage';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { createAppStore } from 'app/store/createAppStore';
import { aSubscription } from 'testing/aSubscription';
import { createAccountStore } from 'testing/createAccountStore';
import { renderWithApp } from 'testing/renderWithApp';
import { MyProfileScreen } from './MyProfileScreen';

const BRUNO = { userId: 'bruno', email: 'bruno@exemplo.com.br', displayName: 'Bruno' };

async function renderEmployee() {
  await createAccountStore();
  const { account } = createAppStore().store.getState();
  const data = [aSubscription({}, { dependentsPlanId: 'family' })];
  const state = { account: { ...account, corporateSubscriptions: { ...account.corporateSubscriptions, data } } };
  return renderWithApp(<MyProfileScreen />, { user: BRUNO, state });
}

const signOut = () => act(async () => fireEvent.press(screen.getByRole('button', { name: 'Sair' })));

afterEach(() => jest.restoreAllMocks());

test("a new row's first day outlives the sign-out", async () => {
  await renderEmployee();
  expect(screen.getByText('Novo')).toBeOnTheScreen();
  await signOut();
  expect(await storage.get('SelectorPersistency::new-seal')).toMatch(/"dependent-invitation":\d{10}/);
});

test('a sign-out that fails still frees the screen and returns to the start', async () => {
  await renderEmployee();
  const reset = jest.spyOn(NavigationService, 'resetNavigation');
  jest.spyOn(VelmoriApiAdapter, 'logOut').mockRejectedValueOnce(new Error('The storage is locked'));
  await signOut();
  expect(reset).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('Loader')).toBeNull();
});
