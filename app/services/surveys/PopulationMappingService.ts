import { VelmoriBaseService } from 'app/services/sdk/VelmoriBaseService';

export interface PopulationMappingResult {
  result: 'SRQ20_LOW' | 'SRQ20_MEDIUM' | 'SRQ20_HIGH' | null;
  typeformEventId?: string;
}

export interface PopulationMappingInvitation {
  shouldDisplay: boolean;
  /** Set for somebody who has answered before. */
  lastResponseAt?: string | null;
}

class PopulationMappingServiceImpl extends VelmoriBaseService {
  private get baseUrl(): string {
    return `${this.getOptions().serviceUrl}/surveys/v1/population-mapping`;
  }

  async getLastResult(signal?: AbortSignal): Promise<PopulationMappingResult> {
    const url = `${this.baseUrl}/last-result`;
    const { data } = await this.httpService.get<PopulationMappingResult>(url, { authMethod: 'firebase', signal });
    return data;
  }

  async getShouldDisplay(signal?: AbortSignal): Promise<PopulationMappingInvitation> {
    const url = `${this.baseUrl}/should-display`;
    const { data } = await this.httpService.get<PopulationMappingInvitation>(url, { authMethod: 'firebase', signal });
    return data;
  }
}

export const PopulationMappingService = new PopulationMappingServiceImpl();
