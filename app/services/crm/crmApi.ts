import { Environment } from 'app/config/environment/Environment';
import { userHeaders } from 'app/services/session/userHeaders';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';

class CRMApi {
  /** Adds tags and parameters to the signed-in user's contact in the marketing CRM. */
  async dispatchCRMSync(tags: string[], parameters?: Record<string, unknown>): Promise<unknown> {
    return VelmoriApiAdapter.post({
      path: `${Environment.APP_URL_API}/profile/crmSync`,
      headers: await userHeaders(),
      data: { tags, parameters },
    });
  }
}

export const crmApi = new CRMApi();
