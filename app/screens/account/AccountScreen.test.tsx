import { NavigationService } from 'app/navigation/NavigationService';
import { AccountRoutes } from 'app/navigation/routes/account';
import { identity } from 'app/platform/identity';
import { createAccountStore } from 'testing/createAccountStore';
import { fakeIdentity } from 'testing/fakeIdentity';
import { currentRoute, renderNavigation, settle } from 'testing/renderNavigation';

test('the app signs out when the identity provider does', async () => {
  jest.useFakeTimers();
  await createAccountStore();
  fakeIdentity.signIn();
  const { store } = await renderNavigation({ userId: 'ana', email: 'ana@exemplo.com.br', displayName: 'Ana' });
  await settle(() => NavigationService.navigate(AccountRoutes.AccountMain));
  expect(currentRoute().route).toBe(AccountRoutes.Account);

  await settle(identity.signOut);
  expect(store.getState().account.session.data).toBeUndefined();
  expect(currentRoute().route).toBe('WELCOME_HOME_SCREEN');
}, 30_000);
