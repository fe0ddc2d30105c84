import type { IdentityProvider, IdentityUser } from 'app/platform/identity';
import { Emitter } from 'app/utils/Emitter';

export interface FakeAccount extends Omit<IdentityUser, 'idToken' | 'idTokenResult'> {
  password: string;
  token: string;
  claims: Record<string, unknown>;
}

const ANA: FakeAccount = {
  uid: 'ana',
  email: 'ana@exemplo.com.br',
  emailVerified: true,
  phoneNumber: null,
  displayName: 'Ana',
  password: 'Velmori#2026',
  token: 'id-token',
  claims: {},
};
/** The one code that text messages and reset e-mails carry. */
const CODE = '123456';

const events = new Emitter<{ state: IdentityUser | null }>();
let accounts: FakeAccount[] = [];
let signedIn: FakeAccount | undefined;
let accountToReset: FakeAccount | undefined;

function refuse(code: string): never {
  throw Object.assign(new Error(code), { code });
}

function toUser({ password: _password, token, claims, ...facts }: FakeAccount): IdentityUser {
  return { ...facts, idToken: async () => token, idTokenResult: async () => ({ claims }) };
}

const currentUser = () => (signedIn ? toUser(signedIn) : null);
const find = (isWanted: (account: FakeAccount) => boolean) => accounts.find(isWanted) ?? refuse('auth/user-not-found');
const findToReset = (code: string) => (code === CODE && accountToReset) || refuse('auth/invalid-action-code');

function findByPassword(email: string, password: string): FakeAccount {
  const account = find((known) => known.email === email);
  return account.password === password ? account : refuse('auth/wrong-password');
}

function signIn(account: FakeAccount): IdentityUser {
  signedIn = account;
  events.emit('state', currentUser());
  return toUser(account);
}

const door: IdentityProvider = {
  current: async () => currentUser(),
  onState(listener) {
    let isWanted = true;
    Promise.resolve().then(() => isWanted && listener(currentUser()));
    const unsubscribe = events.on('state', listener);
    return () => {
      isWanted = false;
      unsubscribe();
    };
  },
  findByPassword: async (email, password) => findByPassword(email, password).uid,
  signInWithEmail: async (email, password) => signIn(findByPassword(email, password)),
  signInWithCustomToken: async (token) =>
    signIn(accounts.find((known) => known.token === token) ?? refuse('auth/invalid-custom-token')),
  async signOut() {
    signedIn = undefined;
    events.emit('state', null);
  },
  // The number serves as its own verification id.
  sendPhoneCode: async (phoneNumber) => phoneNumber,
  signInWithPhoneCode: async (phoneNumber, code) =>
    code === CODE
      ? signIn(find((known) => known.phoneNumber === phoneNumber))
      : refuse('auth/invalid-verification-code'),
  async linkPhone(phoneNumber, code) {
    if (code !== CODE) refuse('auth/invalid-verification-code');
    if (signedIn) signedIn.phoneNumber = phoneNumber;
    return currentUser();
  },
  async unlinkPhone() {
    if (signedIn) signedIn.phoneNumber = null;
    return currentUser();
  },
  async reauthenticate(password) {
    if (!signedIn?.email) return null;
    return signedIn.password === password ? currentUser() : refuse('auth/wrong-password');
  },
  reload: async () => currentUser(),
  async sendPasswordReset(email) {
    accountToReset = find((known) => known.email === email);
  },
  verifyResetCode: async (code) => findToReset(code).email ?? '',
  async confirmPasswordReset(code, newPassword) {
    findToReset(code).password = newPassword;
    accountToReset = undefined;
  },
};

/** Stands behind the `identity` door in every test, with no accounts at first. */
export const fakeIdentity = {
  door,
  code: CODE,

  /** An account that can sign in: Ana's, with whatever differs. */
  addAccount(differences?: Partial<FakeAccount>): FakeAccount {
    const account = { ...ANA, ...differences };
    accounts.push(account);
    return account;
  },

  signIn: (differences?: Partial<FakeAccount>): IdentityUser => signIn(fakeIdentity.addAccount(differences)),

  reset(): void {
    accounts = [];
    signedIn = undefined;
    accountToReset = undefined;
  },
};
