import { getRemoteConfigValueAsync } from 'app/config/remote-config/getRemoteConfigValueAsync';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { appHeaders } from 'app/services/http/appHeaders';
import { NO_CREDENTIAL } from 'app/services/http/NO_CREDENTIAL';
import { LocaleService } from 'app/services/locale/LocaleService';
import type { HttpRequest } from 'app/services/sdk/HttpRequest';
import type { HttpRequestInterceptor } from 'app/services/sdk/HttpRequestInterceptor';
import type { HttpService } from 'app/services/sdk/HttpService';
import { VelmoriSDK } from 'app/services/sdk/VelmoriSDK';
import { withHeaders } from 'app/services/sdk/withHeaders';

type Headers = Record<string, string>;

const MAIN_API_HEADERS = [
  'Accept',
  'Content-Type',
  'Authorization',
  'X-App-Version',
  'X-Package-Version',
  'Accept-Language',
  'X-Abtest-Id',
  'User-Agent',
  'Referer',
];

export class HeadersHttpRequestInterceptor implements HttpRequestInterceptor {
  async request(_http: HttpService, request: HttpRequest): Promise<HttpRequest> {
    const headers = await this.addExtraHeaders(request.options.headers);
    return withHeaders(request, this.cleanupLegacyApiHeaders(headers, request.url));
  }

  /** Waits for the remote configuration, so that the run's first requests already name their experiment. */
  async addExtraHeaders(headers: Headers = {}): Promise<Headers> {
    const abTestId = headers['X-Abtest-Id'] ?? (await getRemoteConfigValueAsync(RemoteConfigKeys.ABTestId));
    return {
      ...appHeaders(),
      timezone: LocaleService.getTimezone(),
      // An id made of digits is read as a number.
      'X-Abtest-Id': String(abTestId ?? ''),
      Authorization: NO_CREDENTIAL,
      ...headers,
    };
  }

  cleanupLegacyApiHeaders(headers: Headers, url: string): Headers {
    if (!this.isRequestingToLegacyApi(url)) return headers;
    return Object.fromEntries(Object.entries(headers).filter(([name]) => MAIN_API_HEADERS.includes(name)));
  }

  isRequestingToLegacyApi(url: string): boolean {
    return url.startsWith(VelmoriSDK.options.apiUrl);
  }
}
