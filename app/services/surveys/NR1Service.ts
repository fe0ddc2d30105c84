import { VelmoriBaseService } from 'app/services/sdk/VelmoriBaseService';

export interface NR1Availability {
  canAnswer: boolean;
  formName?: string;
  companyIds?: (string | number)[];
}

/** The survey of psychosocial risks at work that companies run under the NR-1 regulation. */
class NR1ServiceImpl extends VelmoriBaseService {
  async getCanAnswer(signal?: AbortSignal): Promise<NR1Availability> {
    const url = `${this.getOptions().serviceUrl}/surveys/v1/nr1/can-answer`;
    const { data } = await this.httpService.get<NR1Availability>(url, { authMethod: 'firebase', signal });
    return data;
  }
}

export const NR1Service = new NR1ServiceImpl();
