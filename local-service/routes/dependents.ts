import type { FastifyInstance } from 'fastify';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { Fields } from 'local-service/http/Fields';
import { Refusal } from 'local-service/http/Refusal';
import { subscriptionsOf } from 'local-service/rules/subscriptionsOf';
import type { Service } from 'local-service/Service';

/** Keeps the invitation of a dependent, and sends nothing. */
export function dependentRoutes(server: FastifyInstance, service: Service) {
  server.post('/services/customer/v2/customer/dependent', async (request) => {
    const { userId } = await requireAccount(service, request);
    const body = new Fields(request.body);
    const held = subscriptionsOf(service, userId).find(({ planId }) => planId === body.text('planId'));
    if (!held?.active || !held.plan.dependentsPlanId) {
      throw new Refusal(422, 'PlanTakesNoDependents', 'Este plano não aceita dependentes.');
    }
    const dependent = {
      email: body.text('email').toLowerCase(),
      fullName: body.text('fullName'),
      cellphone: body.text('cellphone'),
      relationship: body.oneOf('relationship', ['PARTNER', 'CHILDREN', 'PARENTS', 'OTHERS']),
    };
    if (service.state.invitedDependents.has(dependent.email)) {
      throw new Refusal(409, 'DependentAlreadyInvited', 'Este e-mail já recebeu um convite.');
    }
    service.state.invitedDependents.add(dependent.email);
    return dependent;
  });
}
