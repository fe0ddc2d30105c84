import { EventsAnalytics } from 'app/analytics/EventsAnalytics';
import type { HttpRequest, HttpResponse } from 'app/services/sdk/HttpRequest';
import type { HttpRequestInterceptor } from 'app/services/sdk/HttpRequestInterceptor';
import type { HttpService } from 'app/services/sdk/HttpService';
import { isHttpRequestGetOptions } from 'app/services/sdk/isHttpRequestGetOptions';
import { VelmoriSDK } from 'app/services/sdk/VelmoriSDK';
import { isRecord } from 'app/utils/isRecord';
import { parseJson } from 'app/utils/parseJson';

const SEARCH_PATHS = ['/professionals', '/search/professionals'];

export class AnalyticsHttpRequestInterceptor implements HttpRequestInterceptor {
  response(http: HttpService, response: HttpResponse, request: HttpRequest): HttpResponse {
    this.processSearchProfessionalsRequests(http, response, request);
    return response;
  }

  /** Tracks a search that left no choice: one result counts like none. */
  processSearchProfessionalsRequests(_http: HttpService, { data }: HttpResponse, request: HttpRequest): void {
    if (!isProfessionalSearch(request) || !isHttpRequestGetOptions(request.options) || !isRecord(data)) return;
    const { skip = 0, complaints, search } = request.options.params;
    if (skip !== 0 || typeof data.total !== 'number' || data.total > 1) return;

    const first: unknown = Array.isArray(data.professionals) ? data.professionals[0] : undefined;
    EventsAnalytics.trackEvent('SEARCH_NO_RESULTS', {
      complaintsIds: joinIds(complaints),
      searchTerm: search,
      professionalId: isRecord(first) ? first.id : undefined,
    });
  }
}

function isProfessionalSearch({ method, url }: HttpRequest): boolean {
  return method === 'GET' && SEARCH_PATHS.some((path) => url === VelmoriSDK.options.apiUrl + path);
}

function joinIds(parameter: unknown): string | undefined {
  const ids = typeof parameter === 'string' ? parseJson(parameter) : parameter;
  return Array.isArray(ids) ? ids.join(',') : undefined;
}
