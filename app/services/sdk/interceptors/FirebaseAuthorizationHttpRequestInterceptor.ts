import { HttpRequestConnectionError } from 'app/config/http-errors/sdk/HttpRequestConnectionError';
import { HttpRequestError } from 'app/config/http-errors/sdk/HttpRequestError';
import { LoggerService } from 'app/config/logging/LoggerService';
import { originOf } from 'app/services/http/originOf';
import type { HttpRequest } from 'app/services/sdk/HttpRequest';
import type { HttpRequestInterceptor } from 'app/services/sdk/HttpRequestInterceptor';
import type { HttpService } from 'app/services/sdk/HttpService';
import { VelmoriSDK } from 'app/services/sdk/VelmoriSDK';
import { withHeaders } from 'app/services/sdk/withHeaders';
import { isIdentityUnreachable } from 'app/services/session/isIdentityUnreachable';
import { userHeaders } from 'app/services/session/userHeaders';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';

export class FirebaseAuthorizationHttpRequestInterceptor implements HttpRequestInterceptor {
  async request(_http: HttpService, request: HttpRequest): Promise<HttpRequest> {
    const token = needsIdToken(request) ? await currentIdToken() : undefined;
    return token ? withHeaders(request, { ...request.options.headers, Authorization: `Bearer ${token}` }) : request;
  }

  /**
   * An ID token stays valid for a while after its account was disabled, so this refusal may be the first sign of it.
   * Asking for a new token shows it, and ends the session then. Any other refusal is the caller's affair.
   */
  responseError(_http: HttpService, error: unknown): unknown {
    const isRefused = error instanceof HttpRequestError && (error.status === 401 || error.status === 403);
    if (isRefused) userHeaders().catch((reason) => LoggerService.debug('The session could not be confirmed', reason));
    return error;
  }
}

/** A request that names no credential gets the ID token too, but never on its way to somebody else's host. */
function needsIdToken({ url, options }: HttpRequest): boolean {
  if (options.authMethod) return options.authMethod === 'firebase';
  return !options.headers?.Authorization && isOwnHost(url);
}

function isOwnHost(url: string): boolean {
  const { apiUrl, serviceUrl, microserviceUrl } = VelmoriSDK.options;
  const origin = originOf(url);
  return origin !== undefined && [apiUrl, serviceUrl, microserviceUrl].map(originOf).includes(origin);
}

async function currentIdToken(): Promise<string | undefined> {
  try {
    const user = await VelmoriApiAdapter.getIdentityUser();
    if (user) return await user.idToken(false);
  } catch (error) {
    if (isIdentityUnreachable(error)) throw new HttpRequestConnectionError(undefined, { cause: error });
    await VelmoriApiAdapter.checkSession(error);
    throw error;
  }
  await VelmoriApiAdapter.checkSession();
  return undefined;
}
