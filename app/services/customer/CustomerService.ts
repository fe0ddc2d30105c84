import { Environment } from 'app/config/environment/Environment';
import { ApiService } from 'app/services/ApiService';
import { digitsAsText } from 'app/services/digitsAsText';
import { LocaleService } from 'app/services/locale/LocaleService';
import { userHeaders } from 'app/services/session/userHeaders';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { ENDPOINT_VERSION } from './ENDPOINT_VERSION';

interface SOSRequest {
  origin?: string;
  /** With its country code. */
  phoneNumber?: string;
}

export interface SOSRegistration {
  registered: boolean;
  reason?: string;
}

export interface IncidentInformation {
  phoneNumber?: string;
  sosCallCenter?: { phoneNumber: string };
}

const api = new ApiService(Environment.SERVICES_API, `customer/${ENDPOINT_VERSION}`);

export const CustomerService = {
  async checkUserProspectingEligibility(): Promise<{ isEligible: boolean }> {
    return VelmoriApiAdapter.get({ path: api.getPath(['plan', 'eligibility']), headers: await userHeaders() });
  },

  async sendSOSRequest(request: SOSRequest = {}): Promise<SOSRegistration> {
    const data = { origin: 'client-sos', ...request };
    return VelmoriApiAdapter.post({ path: api.getPath(['incident']), data, headers: await incidentHeaders() });
  },

  async getCustomerInfoFromIncident(): Promise<IncidentInformation> {
    const path = api.getPath(['incident', 'info']);
    return digitsAsText(await VelmoriApiAdapter.get({ path, headers: await incidentHeaders() }), 'phoneNumber');
  },
};

async function incidentHeaders() {
  return { ...(await userHeaders()), timezone: LocaleService.getTimezone() };
}
