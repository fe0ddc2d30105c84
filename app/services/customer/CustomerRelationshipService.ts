import { Environment } from 'app/config/environment/Environment';
import { ApiService } from 'app/services/ApiService';
import { userHeaders } from 'app/services/session/userHeaders';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { isRecord } from 'app/utils/isRecord';
import type { RelationshipsByNature } from './CustomerRelationship';
import { ENDPOINT_VERSION } from './ENDPOINT_VERSION';
import { normalizeCustomerRelationshipData } from './normalizeCustomerRelationshipData';

const api = new ApiService(Environment.SERVICES_API, `customer/${ENDPOINT_VERSION}/relationship`);

export const CustomerRelationshipService = {
  async listAll(): Promise<RelationshipsByNature | undefined> {
    const reply = await VelmoriApiAdapter.get({ path: api.getPath(), headers: await userHeaders() });
    return normalizeCustomerRelationshipData(isRecord(reply) ? reply.data : undefined);
  },
};
