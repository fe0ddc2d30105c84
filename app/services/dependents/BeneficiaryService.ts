import { Environment } from 'app/config/environment/Environment';
import { ApiService } from 'app/services/ApiService';
import { userHeaders } from 'app/services/session/userHeaders';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';

export const BeneficiaryRelationshipTypes = {
  Partner: 'PARTNER',
  Children: 'CHILDREN',
  Parents: 'PARENTS',
  Others: 'OTHERS',
} as const;

export type Relationship = (typeof BeneficiaryRelationshipTypes)[keyof typeof BeneficiaryRelationshipTypes];

interface Dependent {
  email: string;
  planId: string;
  fullName: string;
  /** The dialling code, a blank and the national number. */
  cellphone: string;
  relationship: Relationship;
}

export const BeneficiaryService = {
  async addDependent({ email, planId, fullName, cellphone, relationship }: Dependent): Promise<void> {
    await VelmoriApiAdapter.post({
      path: new ApiService(Environment.SERVICES_API, 'customer/v2').getPath(['customer', 'dependent']),
      data: { email, planId, fullName, cellphone, relationship, source: 'mobile-app' },
      headers: await userHeaders(),
    });
  },
};
