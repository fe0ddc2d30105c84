import type { AccountProfile } from 'app/services/account/AccountProfile';
import type { IAccount } from 'local-service/data/people';
import type { Fields } from 'local-service/http/Fields';
import { Refusal } from 'local-service/http/Refusal';
import { maskEmail } from './maskEmail';

type Identity = Pick<AccountProfile, 'fiscalId' | 'foreign' | 'foreignFiscalInformation'>;

/** A CPF or CNPJ, or a foreigner's id with its country. Each belongs to one account at most. */
export const fiscalIdentity = {
  /** Empty when the body names none. */
  read(body: Fields): Identity {
    if (body.has('fiscalId')) {
      // The receipt's form sends the number with its dots and dashes.
      const fiscalId = body.text('fiscalId').replace(/[./-]/g, '');
      if (!/^(\d{11}|\d{14})$/.test(fiscalId)) throw new Refusal(400, 'InvalidFiscalId', 'CPF inválido');
      return { fiscalId, foreign: false };
    }
    if (!body.has('foreignFiscalInformation')) return {};
    const foreign = body.record('foreignFiscalInformation');
    const country = foreign.text('country').toUpperCase();
    return { foreign: true, foreignFiscalInformation: { country, foreignFiscalId: foreign.text('foreignFiscalId') } };
  },

  findHolder(accounts: IAccount[], { fiscalId, foreignFiscalInformation: wanted }: Identity): IAccount | undefined {
    if (fiscalId) return accounts.find(({ profile }) => profile.fiscalId === fiscalId);
    if (!wanted) return undefined;
    return accounts.find(
      ({ profile: { foreignFiscalInformation: held } }) =>
        held?.country === wanted.country && held.foreignFiscalId === wanted.foreignFiscalId,
    );
  },

  duplicateCode(identity: Identity): string {
    return identity.foreign ? 'DuplicateClientForeignFiscalId' : 'DuplicateClientFiscalId';
  },

  requireFree(accounts: IAccount[], identity: Identity): void {
    const holder = fiscalIdentity.findHolder(accounts, identity);
    if (!holder) return;
    const text = identity.foreign ? 'Este documento já está em outra conta.' : 'Este CPF já está em outra conta.';
    const isActive = !holder.facts.isDormant;
    const data = { userId: holder.userId, maskedEmail: maskEmail(holder.profile.email), isActive };
    throw new Refusal(409, fiscalIdentity.duplicateCode(identity), text, { data });
  },
};
