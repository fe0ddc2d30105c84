import { Environment } from 'app/config/environment/Environment';
import { HttpRequestError, NOT_FOUND } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { ApiService } from 'app/services/ApiService';
import type { Identifier } from 'app/services/Identifier';
import { userHeaders } from 'app/services/session/userHeaders';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { isRecord } from 'app/utils/isRecord';
import type { CustomerRelationship, CustomerRelationshipNature, RelationshipsByNature } from './CustomerRelationship';
import { ENDPOINT_VERSION } from './ENDPOINT_VERSION';
import { normalizeCustomerRelationshipData } from './normalizeCustomerRelationshipData';

const api = new ApiService(Environment.SERVICES_API, `customer/${ENDPOINT_VERSION}/relationship`);

const SOURCE = 'mobile-app';

const convertRelationshipNatureToKebab = (nature: string) => nature.toLowerCase().replaceAll('_', '-');

export const CustomerRelationshipService = {
  async listAll(): Promise<RelationshipsByNature | undefined> {
    const reply = await VelmoriApiAdapter.get({ path: api.getPath(), headers: await userHeaders() });
    if (!isRecord(reply)) throw new Error('The reply holds no relationships');
    return normalizeCustomerRelationshipData(reply.data);
  },

  /** The server may answer without a record. */
  async create(
    targetUserId: Identifier,
    nature: CustomerRelationshipNature,
  ): Promise<CustomerRelationship | undefined> {
    const reply = await VelmoriApiAdapter.post<{ data?: CustomerRelationship } | undefined>({
      path: api.getPath([convertRelationshipNatureToKebab(nature)]),
      data: { targetUserId, source: SOURCE },
      headers: await userHeaders(),
    });
    return reply?.data ?? undefined;
  },

  /** A relationship that the server no longer has, such as one removed on another phone, counts as removed. */
  async remove(id: Identifier, nature: CustomerRelationshipNature): Promise<{ success: true }> {
    const path = api.getPath([convertRelationshipNatureToKebab(nature), id]);
    try {
      await VelmoriApiAdapter.delete({ path, data: { source: SOURCE }, headers: await userHeaders() });
    } catch (error) {
      if (!(error instanceof HttpRequestError) || error.type !== NOT_FOUND) throw error;
    }
    return { success: true };
  },
};
