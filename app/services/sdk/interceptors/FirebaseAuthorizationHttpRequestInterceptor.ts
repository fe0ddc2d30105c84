import { HttpRequestConnectionError } from 'app/config/http-errors/sdk/HttpRequestConnectionError';
import { identity } from 'app/platform/identity';
import { originOf } from 'app/services/http/originOf';
import type { HttpRequest } from 'app/services/sdk/HttpRequest';
import type { HttpRequestInterceptor } from 'app/services/sdk/HttpRequestInterceptor';
import type { HttpService } from 'app/services/sdk/HttpService';
import { VelmoriSDK } from 'app/services/sdk/VelmoriSDK';
import { withHeaders } from 'app/services/sdk/withHeaders';
import { isIdentityUnreachable } from 'app/services/session/isIdentityUnreachable';

export class FirebaseAuthorizationHttpRequestInterceptor implements HttpRequestInterceptor {
  async request(_http: HttpService, request: HttpRequest): Promise<HttpRequest> {
    const token = needsIdToken(request) ? await currentIdToken() : undefined;
    return token ? withHeaders(request, { ...request.options.headers, Authorization: `Bearer ${token}` }) : request;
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
    const user = await identity.current();
    return await user?.idToken(false);
  } catch (error) {
    throw isIdentityUnreachable(error) ? new HttpRequestConnectionError(undefined, { cause: error }) : error;
  }
}
