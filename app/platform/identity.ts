import { hasStoredUser } from './identity-sdk/hasStoredUser';
import { loadLateModule, whenLatePartArrives } from './latePart';

export interface IdentityUser {
  uid: string;
  email: string | null;
  emailVerified: boolean;
  phoneNumber: string | null;
  displayName: string | null;
  idToken(force: boolean): Promise<string>;
  idTokenResult(): Promise<{ claims: Record<string, unknown> } | null>;
}

/** A refusal is an error with a `code` such as "auth/wrong-password" (see `isIdentityError`). */
export interface IdentityProvider {
  /** Answers once the SDK has restored its user. */
  current(): Promise<IdentityUser | null>;
  /** Reports the restored user first, then each sign-in and sign-out. */
  onState(listener: (user: IdentityUser | null) => void): () => void;
  /** Gives the user id that the credentials belong to. It signs nobody in or out. */
  findByPassword(email: string, password: string): Promise<string>;
  signOut(): Promise<void>;

  // An aborted sign-in fails at once and changes nothing. The native SDKs can't abort: there it runs to its end.
  signInWithEmail(email: string, password: string, signal?: AbortSignal): Promise<IdentityUser>;
  signInWithCustomToken(token: string, signal?: AbortSignal): Promise<IdentityUser>;
  signInWithPhoneCode(verificationId: string, code: string, signal?: AbortSignal): Promise<IdentityUser>;

  /**
   * Sends a text message and gives the verification id that belongs to its code. The id is empty when an Android phone
   * has proved its number without a message: then there is no code, and the empty id confirms the number.
   */
  sendPhoneCode(phoneNumber: string, forceResend?: boolean): Promise<string>;

  // These act on the signed-in user, and give null when there is none.
  linkPhone(verificationId: string, code: string): Promise<IdentityUser | null>;
  unlinkPhone(): Promise<IdentityUser | null>;
  /** Also null for a user without an e-mail address. */
  reauthenticate(password: string): Promise<IdentityUser | null>;
  reload(): Promise<IdentityUser | null>;

  sendPasswordReset(email: string): Promise<void>;
  /** Gives the e-mail address that the code was sent to. */
  verifyResetCode(code: string): Promise<string>;
  confirmPasswordReset(code: string, newPassword: string): Promise<void>;
}

/** When the storage can't be read, assume a user: otherwise a sign-out would leave them signed in. */
const mayHaveUser = () => hasStoredUser().catch(() => true);

const loadSdk = async (): Promise<IdentityProvider> => (await loadLateModule('identitySdk')).identitySdk;

/** The local version: the real SDK against the identity emulator. The SDK comes with the late part. */
export const identity: IdentityProvider = {
  // Somebody who is signed out gets the first screen without waiting for the SDK.
  current: async () => ((await mayHaveUser()) ? (await loadSdk()).current() : null),

  onState(listener) {
    let isWanted = true;
    let unsubscribe: (() => void) | undefined;
    whenLatePartArrives()
      .then(loadSdk)
      .then((sdk) => {
        if (isWanted) unsubscribe = sdk.onState(listener);
      });
    return () => {
      isWanted = false;
      unsubscribe?.();
    };
  },

  findByPassword: async (email, password) => (await loadSdk()).findByPassword(email, password),
  signOut: async () => ((await mayHaveUser()) ? (await loadSdk()).signOut() : undefined),
  signInWithEmail: async (email, password, signal) => (await loadSdk()).signInWithEmail(email, password, signal),
  signInWithCustomToken: async (token, signal) => (await loadSdk()).signInWithCustomToken(token, signal),
  signInWithPhoneCode: async (verificationId, code, signal) =>
    (await loadSdk()).signInWithPhoneCode(verificationId, code, signal),
  sendPhoneCode: async (phoneNumber, forceResend) => (await loadSdk()).sendPhoneCode(phoneNumber, forceResend),
  linkPhone: async (verificationId, code) => (await loadSdk()).linkPhone(verificationId, code),
  unlinkPhone: async () => (await loadSdk()).unlinkPhone(),
  reauthenticate: async (password) => (await loadSdk()).reauthenticate(password),
  reload: async () => (await loadSdk()).reload(),
  sendPasswordReset: async (email) => (await loadSdk()).sendPasswordReset(email),
  verifyResetCode: async (code) => (await loadSdk()).verifyResetCode(code),
  confirmPasswordReset: async (code, newPassword) => (await loadSdk()).confirmPasswordReset(code, newPassword),
};
