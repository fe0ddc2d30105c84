import type { IdentityUser } from 'app/platform/identity';

interface SdkUser extends Omit<IdentityUser, 'idToken' | 'idTokenResult'> {
  getIdToken(force: boolean): Promise<string>;
  getIdTokenResult(): Promise<{ claims: Record<string, unknown> }>;
}

export function toIdentityUser(user: SdkUser): IdentityUser {
  const { uid, email, emailVerified, phoneNumber, displayName } = user;
  return {
    uid,
    email,
    emailVerified,
    phoneNumber,
    displayName,
    idToken: (force) => user.getIdToken(force),
    idTokenResult: async () => ({ claims: (await user.getIdTokenResult()).claims }),
  };
}
