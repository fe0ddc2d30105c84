import { identity } from 'app/platform/identity';
import { logIn } from 'app/store/account/thunks/signInThunks';
import { createAccountStore } from 'testing/createAccountStore';
import { fakeHttp } from 'testing/fakeHttp';
import { fakeIdentity } from 'testing/fakeIdentity';
import { impersonate } from './impersonate';

const STAFF = { email: 'suporte@exemplo.com.br', password: 'secret' };

async function withAnaSignedIn(answer: object, claims = {}) {
  const { store } = await createAccountStore();
  const ana = fakeIdentity.addAccount();
  fakeIdentity.addAccount({ uid: 'bruno', email: 'bruno@exemplo.com.br', token: 'custom', claims });
  fakeHttp.on('POST', '/auth/adminlogin', { json: { token: 'custom', ...answer } });
  await new Promise((resolve) => store.dispatch(logIn('ana@exemplo.com.br', ana.password, resolve)));
  return { outcome: store.dispatch(impersonate(STAFF, 'bruno')), state: store.getState };
}

test('a session opened by support staff is marked as such, and links keep working', async () => {
  const { outcome, state } = await withAnaSignedIn({});
  await outcome;
  expect(state().account.session.data).toMatchObject({ userId: 'bruno', isAdmin: true });
  expect(state().welcome.isWelcomeReady).toBe(true);
});

test("when the server says that the account is a professional's, the present user stays signed in", async () => {
  const { outcome } = await withAnaSignedIn({ professional: true });
  expect(await outcome).toBe('professional');
  expect((await identity.current())?.uid).toBe('ana');
});

test("when only the identity provider knows that the account is a professional's, nobody stays signed in", async () => {
  const { outcome, state } = await withAnaSignedIn({}, { professional: true });
  await expect(outcome).rejects.toMatchObject({ code: 'auth/no-access' });
  expect(state().account.session.data).toBeUndefined();
  expect(await identity.current()).toBeNull();
});
