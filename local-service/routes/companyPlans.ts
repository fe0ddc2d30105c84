import type { FastifyInstance, FastifyRequest } from 'fastify';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { requireSubscription } from 'local-service/credentials/requireSubscription';
import type { ISubscriptionRecord } from 'local-service/data/subscriptions';
import { Fields } from 'local-service/http/Fields';
import { Refusal } from 'local-service/http/Refusal';
import { describeSubscription } from 'local-service/rules/describeSubscription';
import { findPlanOffer } from 'local-service/rules/findPlanOffer';
import { newSubscription } from 'local-service/rules/newSubscription';
import { requirePlanOffer } from 'local-service/rules/requirePlanOffer';
import type { Service } from 'local-service/Service';

const BASE = '/main/subscriptions/corporate';
/** The staff of every demo company has such addresses. */
const COMPANY_EMAIL = /^[^\s@]+@exemplo\.com\.br$/;
/** Any eleven digits count as a CPF on the company's payroll. */
const COMPANY_CPF = /^\d{11}$/;

export function companyPlanRoutes(server: FastifyInstance, service: Service) {
  const requireOwn = (request: FastifyRequest) => requireSubscription(service, request, 'corporate_subscription');

  function validate(record: ISubscriptionRecord, typed: string) {
    const asksCpf = requirePlanOffer(record.planId).plan.validationField === 'fiscalId';
    const noun = asksCpf ? 'CPF' : 'e-mail';
    const proof = asksCpf ? typed.replace(/\D/g, '') : typed.trim().toLowerCase();
    if (!(asksCpf ? COMPANY_CPF : COMPANY_EMAIL).test(proof)) {
      throw new Refusal(400, 'CorporateSubscriptionPartnerNotFound', `Não encontramos este ${noun} na sua empresa.`);
    }
    const colleagues = service.state.subscriptions.filter((held) => held !== record && held.planId === record.planId);
    if (colleagues.some((held) => held.validationCode === proof)) {
      throw new Refusal(409, 'CorporateSubscriptionCodeUsed', `Este ${noun} já ativou o benefício em outra conta.`);
    }
    record.validationCode = proof;
  }

  server.post(BASE, async (request) => {
    const { userId } = await requireAccount(service, request);
    const { subscriptions } = service.state;
    const body = new Fields(request.body);
    const plan = findPlanOffer(body.text('signUpCode'))?.plan;
    if (!plan)
      throw new Refusal(400, 'CorporatePlanNotFound', 'Não encontramos este código. Confira com a sua empresa.');
    if (subscriptions.some((held) => held.userId === userId && held.planId === plan.id)) {
      throw new Refusal(409, 'CorporateSubscriptionAlreadyAdded', 'Este benefício já está na sua conta.');
    }
    const record = newSubscription(service, userId, plan.id);
    if (plan.validationField && body.has('validationCode')) validate(record, body.text('validationCode'));
    subscriptions.push(record);
    return describeSubscription(record);
  });

  server.post(`${BASE}/contact`, async (request) => {
    await requireAccount(service, request);
    const body = new Fields(request.body);
    if (!/^\S+@\S+\.\S+$/.test(body.text('email'))) {
      throw new Refusal(400, 'InvalidEmail', 'Confira o e-mail.', { type: 'email' });
    }
    return { name: body.text('name'), companyName: body.text('companyName'), email: body.text('email') };
  });

  server.get(`${BASE}/:id`, async (request) => describeSubscription(await requireOwn(request)));

  server.post(`${BASE}/:id/activate`, async (request) => {
    const record = await requireOwn(request);
    validate(record, new Fields(request.body).text('partnerId'));
    return describeSubscription(record);
  });

  server.post(`${BASE}/:id/acceptTerms`, async (request) => {
    const record = await requireOwn(request);
    if (!new Fields(request.body).flag('acceptTerms')) {
      throw new Refusal(400, 'TermsNotAccepted', 'Aceite os termos para usar o benefício.');
    }
    record.acceptedTermsAt ??= service.now().toISOString();
    return describeSubscription(record);
  });

  server.delete(`${BASE}/:id`, async (request, reply) => {
    const record = await requireOwn(request);
    service.state.subscriptions = service.state.subscriptions.filter((held) => held !== record);
    return reply.code(204).send();
  });
}
