import type { HttpRequest } from 'app/services/sdk/HttpRequest';
import type { HttpRequestInterceptor } from 'app/services/sdk/HttpRequestInterceptor';
import type { HttpService } from 'app/services/sdk/HttpService';
import { VelmoriSDK } from 'app/services/sdk/VelmoriSDK';
import { withHeaders } from 'app/services/sdk/withHeaders';
import { profileToken } from 'app/services/session/profileToken';

export class ProfileTokenHttpRequestInterceptor implements HttpRequestInterceptor {
  async request(http: HttpService, request: HttpRequest): Promise<HttpRequest> {
    if (request.options.authMethod !== 'profile') return request;
    const token = await this.getProfileToken(http);
    return withHeaders(request, { ...request.options.headers, Authorization: `Bearer ${token}` });
  }

  getProfileToken(http: HttpService): Promise<string> {
    return profileToken.get(async () => {
      const { data } = await http.post(`${VelmoriSDK.options.apiUrl}/profile/profile`, { authMethod: 'firebase' });
      return data;
    });
  }
}
