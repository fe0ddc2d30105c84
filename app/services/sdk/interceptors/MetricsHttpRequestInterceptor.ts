import type { HttpReply } from 'app/platform/http';
import { measureRequest } from 'app/services/http/measureRequest';
import type { HttpRequest } from 'app/services/sdk/HttpRequest';
import type { HttpRequestInterceptor } from 'app/services/sdk/HttpRequestInterceptor';

export class MetricsHttpRequestInterceptor implements HttpRequestInterceptor {
  exchange({ url, method }: HttpRequest, send: () => Promise<HttpReply>): Promise<HttpReply> {
    return measureRequest(url, method, send);
  }
}
