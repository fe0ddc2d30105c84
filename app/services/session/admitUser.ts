import { ERROR_CODE } from 'app/config/account/ERROR_CODE';
import { UNAUTHORIZED } from 'app/config/http-errors/legacy-http/HttpRequestError';
import type { IdentityUser } from 'app/platform/identity';
import { LoginFailure } from './LoginFailure';
import type { SessionUser } from './SessionUser';

/** Decides whether somebody whom the identity provider knows may use this app. Professionals have their own. */
export async function admitUser(user: IdentityUser | null, { needsPhone = false } = {}): Promise<SessionUser> {
  const result = await user?.idTokenResult();
  if (!user || !result || result.claims.professional) throw new LoginFailure(UNAUTHORIZED, ERROR_CODE.NO_ACCESS);
  if (!user.email || (needsPhone && !user.phoneNumber)) throw new LoginFailure(UNAUTHORIZED, ERROR_CODE.WRONG_USERNAME);
  return { userId: user.uid, email: user.email, displayName: user.displayName };
}
