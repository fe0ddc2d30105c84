import { ApiService } from 'app/services/ApiService';
import type { ForeignFiscalInformation } from 'app/services/account/AccountProfile';
import { ENDPOINT_VERSION } from 'app/services/customer/ENDPOINT_VERSION';
import { VelmoriBaseService } from 'app/services/sdk/VelmoriBaseService';

export type FiscalIdentity = { fiscalId: string } | { foreignFiscalInformation: ForeignFiscalInformation };

export interface FiscalIdPreCheck {
  available: boolean;
  /** The account that holds the fiscal id can be recovered without the help desk. */
  recoveryAvailable?: boolean;
  reason?: { errorCode: string; accountEmail?: string };
}

interface AccountRecoveryRequest {
  birthDate?: string;
  currentEmail?: string;
  /** With its international prefix. */
  phoneNumber?: string;
  newEmail?: string;
  fiscalId?: string;
  foreignFiscalInformation?: ForeignFiscalInformation;
}

export interface AccountRecoveryValidation {
  status: 'invalid' | 'blocked' | 'valid' | 'verified' | 'completed';
  id?: string;
  tries?: number;
  maxTries?: number;
  /** When a blocked recovery may be tried again, in ISO 8601. */
  blockedUntil?: string;
  /** The e-mail to sign in with afterwards. */
  newEmail?: string;
}

/** What somebody who is not signed in may ask about an account. */
class CustomerServiceImpl extends VelmoriBaseService {
  async preCheckFiscalIdBeforeSignup(identity: FiscalIdentity, signal?: AbortSignal): Promise<FiscalIdPreCheck> {
    const url = this.url('signup', 'pre-check');
    const { data } = await this.httpService.post<FiscalIdPreCheck>(url, { data: identity, signal });
    return data;
  }

  /** A new e-mail that is taken fails with an error whose message contains "EmailNotAvailable". */
  async accountRecoveryValidation(request: AccountRecoveryRequest): Promise<AccountRecoveryValidation> {
    const url = this.url('account-recovery', 'validation');
    const { data } = await this.httpService.post<AccountRecoveryValidation>(url, { data: request });
    return data;
  }

  /** Gives the identity provider's code for setting a new password. */
  async completeAccountRecovery(id: string): Promise<{ oobCode: string }> {
    const { data } = await this.httpService.post<{ oobCode: string }>(this.url('account-recovery', id, 'complete'));
    return data;
  }

  private url(...segments: string[]): string {
    return new ApiService(this.getOptions().serviceUrl, `customer/${ENDPOINT_VERSION}`).getPath(segments);
  }
}

export const CustomerService = new CustomerServiceImpl();
