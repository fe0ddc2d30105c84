import { readList } from 'app/services/readList';
import type { HttpRequestOptions } from 'app/services/sdk/HttpRequest';
import { VelmoriBaseService } from 'app/services/sdk/VelmoriBaseService';
import { isRecord } from 'app/utils/isRecord';

export interface Region {
  id: number;
  /** Two letters, such as "SP". */
  code: string;
  name: string;
}

class ProfessionalSearchServiceImpl extends VelmoriBaseService {
  async getCountryRegions(countryId: number, options: HttpRequestOptions = {}): Promise<Region[]> {
    const { data } = await this.httpService.get(`${this.getOptions().apiUrl}/search/regions/`, {
      ...options,
      params: { ...options.params, countryId },
      authMethod: 'profile',
    });
    return readList(data, toRegion, 'regions');
  }
}

function toRegion(record: unknown): Region | undefined {
  const { id, code, name } = isRecord(record) ? record : {};
  return typeof id === 'number' && typeof code === 'string' && typeof name === 'string'
    ? { id, code, name }
    : undefined;
}

export const ProfessionalSearchService = new ProfessionalSearchServiceImpl();
