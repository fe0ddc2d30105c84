import type { IAccount } from 'local-service/data/people';
import { EMULATOR_HEADERS } from './EMULATOR_HEADERS';
import { IdentityError } from './IdentityError';
import { PROJECT_ID } from './PROJECT_ID';

const API = '/identitytoolkit.googleapis.com/v1';
const PROJECT_API = `${API}/projects/${PROJECT_ID}`;

interface IIdentityUser {
  localId: string;
  phoneNumber?: string;
  /** Milliseconds since 1970, as text. */
  lastLoginAt?: string;
}

/** What the real servers do with the identity provider's admin SDK, against the emulator. */
export class IdentityAdmin {
  readonly url: string;

  constructor(url: string) {
    this.url = url;
  }

  async replaceUsers(accounts: IAccount[], password: string): Promise<void> {
    await this.send('DELETE', `/emulator/v1/projects/${PROJECT_ID}/accounts`);
    const users = accounts.map(({ userId, role, profile }) => ({
      localId: userId,
      email: profile.email,
      emailVerified: true,
      displayName: profile.displayName,
      phoneNumber: profile.mobilePhoneData?.verified ? profile.phoneNumber : undefined,
      customAttributes: JSON.stringify({ professional: role === 'professional' }),
      salt: 'local',
      passwordHash: `fakeHash:salt=local:password=${password}`,
    }));
    await this.send('POST', `${PROJECT_API}/accounts:batchCreate`, { users });
  }

  async createUser(user: { email: string; password: string; displayName: string }): Promise<string> {
    return (await this.send<IIdentityUser>('POST', `${PROJECT_API}/accounts`, user)).localId;
  }

  async updateUser(localId: string, changes: { email?: string; displayName?: string }): Promise<void> {
    await this.send('POST', `${PROJECT_API}/accounts:update`, { localId, ...changes });
  }

  async deleteUser(localId: string): Promise<void> {
    await this.send('POST', `${PROJECT_API}/accounts:delete`, { localId });
  }

  async findUser(localId: string): Promise<IIdentityUser | undefined> {
    const reply = await this.send<{ users?: IIdentityUser[] }>('POST', `${PROJECT_API}/accounts:lookup`, {
      localId: [localId],
    });
    return reply.users?.[0];
  }

  /** Fails for a token that is malformed or revoked, or whose user is disabled or gone. */
  async findUserByToken(idToken: string): Promise<IIdentityUser | undefined> {
    return (await this.sendAsClient<{ users?: IIdentityUser[] }>('accounts:lookup', { idToken })).users?.[0];
  }

  signIn(email: string, password: string): Promise<{ localId: string; idToken: string }> {
    return this.sendAsClient('accounts:signInWithPassword', { email, password, returnSecureToken: true });
  }

  async createResetCode(email: string): Promise<string> {
    const request = { requestType: 'PASSWORD_RESET', email, returnOobLink: true };
    return (await this.send<{ oobCode: string }>('POST', `${PROJECT_API}/accounts:sendOobCode`, request)).oobCode;
  }

  /** The emulator prints the link that the e-mail would hold. Once it is followed, it leads on to `continueUrl`. */
  async sendEmailVerification(idToken: string, continueUrl: string): Promise<void> {
    await this.sendAsClient('accounts:sendOobCode', { requestType: 'VERIFY_EMAIL', idToken, continueUrl });
  }

  async resetPassword(oobCode: string, newPassword: string): Promise<void> {
    await this.sendAsClient('accounts:resetPassword', { oobCode, newPassword });
  }

  /** The emulator takes custom tokens without a signature. */
  createCustomToken(uid: string): string {
    const iat = Math.floor(Date.now() / 1000);
    const aud = 'https://identitytoolkit.googleapis.com/google.identity.identitytoolkit.v1.IdentityToolkit';
    const claims = { iss: 'local-service', sub: 'local-service', aud, iat, exp: iat + 3600, uid, claims: {} };
    const parts = [{ alg: 'none', typ: 'JWT' }, claims].map((part) => Buffer.from(JSON.stringify(part)));
    return `${parts.map((part) => part.toString('base64url')).join('.')}.`;
  }

  private sendAsClient<T>(operation: string, body: object): Promise<T> {
    return this.send('POST', `${API}/${operation}?key=local`, body, {});
  }

  private async send<T>(method: string, path: string, body?: object, auth: object = { authorization: 'Bearer owner' }) {
    const response = await fetch(this.url + path, {
      method,
      headers: { ...EMULATOR_HEADERS, ...auth },
      body: JSON.stringify(body),
    });
    const reply = await response.json();
    if (!response.ok) throw new IdentityError(reply.error?.message);
    return reply as T;
  }
}
