import type { FastifyInstance } from 'fastify';
import type { IAccount } from 'local-service/data/people';
import { Fields } from 'local-service/http/Fields';
import { found } from 'local-service/http/found';
import { Refusal } from 'local-service/http/Refusal';
import { advanceRecovery } from 'local-service/rules/advanceRecovery';
import { DAY_MS } from 'local-service/rules/durations';
import { fiscalIdentity } from 'local-service/rules/fiscalIdentity';
import { requireValidEmail } from 'local-service/rules/requireValidEmail';
import type { Service } from 'local-service/Service';

const BASE = '/services/customer/v1/account-recovery';

export function recoveryRoutes(server: FastifyInstance, service: Service) {
  function requireFreeEmail(email: string, owner: IAccount) {
    if ((service.findAccountByEmail(email) ?? owner) === owner) return;
    throw new Refusal(409, 'EmailNotAvailable', 'Este e-mail já está em outra conta.');
  }

  server.post(`${BASE}/validation`, async (request) => {
    const { accounts, recoveryByUser } = service.state;
    const body = new Fields(request.body);
    const account = found(fiscalIdentity.findHolder(accounts, fiscalIdentity.read(body)), 'AccountNotFound');
    const newEmail = requireValidEmail(body.text('newEmail'));
    requireFreeEmail(newEmail, account);

    const user = await service.identity.findUser(account.userId);
    const isMatch =
      service.findAccountByEmail(body.text('currentEmail')) === account &&
      body.text('phoneNumber') === user?.phoneNumber &&
      dayOf(body.date('birthDate')) === dayOf(new Date(account.profile.birthdate ?? ''));
    const recovery = advanceRecovery(recoveryByUser.get(account.userId), { isMatch, newEmail }, service.now());
    recoveryByUser.set(account.userId, { ...recovery, formerLoginAt: user?.lastLoginAt });
    return { ...recovery, formerLoginAt: undefined };
  });

  server.post(`${BASE}/:id/complete`, async (request) => {
    const { recoveryByUser } = service.state;
    const id = new Fields(request.params).text('id');
    const entry = [...recoveryByUser].find(([, recovery]) => recovery.id === id && recovery.status === 'valid');
    const [userId, { newEmail, formerLoginAt }] = found(entry, 'RecoveryNotFound');
    const account = found(service.findAccountById(userId), 'AccountNotFound');

    // The request has no credential. A sign-in since the identity check shows that the phone's code was confirmed.
    if ((await service.identity.findUser(userId))?.lastLoginAt === formerLoginAt) {
      throw new Refusal(400, 'PhoneNotConfirmed', 'Confirme o código que enviamos para o seu celular.');
    }
    requireFreeEmail(newEmail, account);
    await service.identity.updateUser(userId, { email: newEmail });
    account.profile.email = newEmail;
    recoveryByUser.delete(userId);
    return { oobCode: await service.identity.createResetCode(newEmail) };
  });
}

/** Birth dates travel as midnight in the device's zone, so the nearest midnight in UTC tells the day. */
function dayOf(date: Date): number {
  return Math.round(date.getTime() / DAY_MS);
}
