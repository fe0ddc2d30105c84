import type { AccountProfile, MobilePhoneData } from 'app/services/account/AccountProfile';
import type { FastifyInstance } from 'fastify';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { FACES } from 'local-service/data/faces';
import type { IAccount } from 'local-service/data/people';
import { Fields } from 'local-service/http/Fields';
import { found } from 'local-service/http/found';
import { Refusal } from 'local-service/http/Refusal';
import { SVG_TYPE } from 'local-service/http/SVG_TYPE';
import { drawPortrait } from 'local-service/pages/drawPortrait';
import { paidAppointmentsOf } from 'local-service/rules/appointments';
import { fiscalIdentity } from 'local-service/rules/fiscalIdentity';
import { readProfileChanges } from 'local-service/rules/readProfileChanges';
import type { Service } from 'local-service/Service';

export function profileRoutes(server: FastifyInstance, service: Service) {
  function describe({ userId, profile }: IAccount): AccountProfile {
    const totalPaidSessions = paidAppointmentsOf(service, userId).length;
    return { ...profile, stats: { totalPaidSessions } };
  }

  /** A number counts as verified when the identity provider has linked it to this user. */
  async function readMobilePhone(body: Fields, userId: string): Promise<MobilePhoneData | null> {
    if (!body.has('mobilePhoneData')) return null;
    const phone = body.record('mobilePhoneData');
    const [idd, number] = [phone.text('idd'), phone.text('number')];
    const verified = (await service.identity.findUser(userId))?.phoneNumber === idd + number;
    return { ...phone.values, number, verified };
  }

  server.get('/main/profile', async (request) => describe(await requireAccount(service, request)));

  server.get('/portraits/people/:userId.svg', async (request, reply) => {
    const face = found(FACES.get(new Fields(request.params).text('userId')), 'PortraitNotFound');
    return reply.type(SVG_TYPE).send(drawPortrait(face));
  });

  server.put('/main/profile', async (request) => {
    const account = await requireAccount(service, request);
    const body = new Fields(request.body);
    const changes = readProfileChanges(body);
    const others = service.state.accounts.filter((other) => other !== account);
    fiscalIdentity.requireFree(others, changes);
    if ('mobilePhoneData' in body.values) changes.mobilePhoneData = await readMobilePhone(body, account.userId);
    if (changes.displayName) await service.identity.updateUser(account.userId, { displayName: changes.displayName });
    Object.assign(account.profile, changes);
    return describe(account);
  });

  server.delete('/main/profile', async (request, reply) => {
    const { userId } = await requireAccount(service, request);
    await service.identity.deleteUser(userId);
    const { state } = service;
    state.accounts = state.accounts.filter((account) => account.userId !== userId);
    state.subscriptions = state.subscriptions.filter((subscription) => subscription.userId !== userId);
    state.appointments = state.appointments.filter((appointment) => appointment.userId !== userId);
    return reply.code(204).send();
  });

  server.post('/main/profile/transferFiscalId', async (request) => {
    const { profile } = await requireAccount(service, request);
    const body = new Fields(request.body);
    const holder = service.findAccountByEmail(body.text('email'));
    if (holder?.userId !== body.text('userId') || !holder.profile.fiscalId) {
      throw new Refusal(400, 'EmailNotMatch', 'Este não é o e-mail da conta que usa o CPF.');
    }
    const { fiscalId } = holder.profile;
    holder.profile.fiscalId = undefined;
    profile.fiscalId = fiscalId;
    return {};
  });
}
