import { HttpRequestError, INCOMPLETE_REQUEST } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { isIdentityUnreachable } from './isIdentityUnreachable';
import { VelmoriApiAdapter } from './VelmoriApiAdapter';

/** For an adapter request that acts for the signed-in user: the ID token takes the place of the profile token. */
export async function userHeaders(): Promise<{ Authorization: string | null }> {
  try {
    return { Authorization: await VelmoriApiAdapter.getToken() };
  } catch (error) {
    // Offline, the token's refresh fails before the request can. The user should hear of the connection all the same.
    throw isIdentityUnreachable(error) ? new HttpRequestError(INCOMPLETE_REQUEST, '', '', 0) : error;
  }
}
