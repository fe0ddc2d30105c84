import type { SessionUser } from 'app/services/session/SessionUser';
import { createAccountStore } from './createAccountStore';
import { fakeIdentity } from './fakeIdentity';

/** Lets the API adapter's requests go out with an ID token. Gives the user for `renderWithApp`. */
export async function signInForRequests(): Promise<SessionUser> {
  await createAccountStore();
  fakeIdentity.signIn();
  return { userId: 'ana', email: 'ana@exemplo.com.br', displayName: 'Ana Ribeiro' };
}
