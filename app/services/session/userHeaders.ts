import { HttpRequestError, INCOMPLETE_REQUEST } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { isIdentityUnreachable } from './isIdentityUnreachable';
import { VelmoriApiAdapter } from './VelmoriApiAdapter';

/** For an adapter request that acts for the signed-in user: the ID token takes the place of the profile token. */
export async function userHeaders(): Promise<{ Authorization: string | null }> {
  const token = await VelmoriApiAdapter.getToken().catch(explainFailure);
  if (token === null) await VelmoriApiAdapter.checkSession();
  return { Authorization: token };
}

async function explainFailure(error: unknown): Promise<never> {
  // Offline, the token's refresh fails before the request is sent. The user should still read that they are offline.
  if (isIdentityUnreachable(error)) throw new HttpRequestError(INCOMPLETE_REQUEST, '', '', 0);
  await VelmoriApiAdapter.checkSession(error);
  throw error;
}
