import type { Identifier } from 'app/services/Identifier';
import { VelmoriBaseService } from 'app/services/sdk/VelmoriBaseService';
import type { Professional } from './Professional';

class ProfessionalServiceImpl extends VelmoriBaseService {
  /** With a plan's id, the prices are those of that plan. */
  async getById(
    id: Identifier,
    { subscriptionId }: { subscriptionId?: Identifier | null } = {},
  ): Promise<Professional> {
    const url = `${this.getOptions().apiUrl}/professionals/${encodeURIComponent(id)}`;
    const params = { subscriptionId: subscriptionId || undefined };
    const { data } = await this.httpService.get<Professional>(url, { params, authMethod: 'firebase' });
    return data;
  }
}

export const ProfessionalService = new ProfessionalServiceImpl();
