import type { FastifyInstance } from 'fastify';
import { endPendingCharges } from 'local-service/checkout/purchases';
import type { ControlCommand } from 'local-service/control/ControlCommand';
import { matchesTarget } from 'local-service/control/matchesTarget';
import { found } from 'local-service/http/found';
import { onlyThisMachine } from 'local-service/http/onlyThisMachine';
import { Refusal } from 'local-service/http/Refusal';
import { writeAsProfessional } from 'local-service/rules/conversations';
import { MINUTE_MS } from 'local-service/rules/durations';
import { announce } from 'local-service/rules/urgentCare';
import type { Service } from 'local-service/Service';

export function controlRoutes(server: FastifyInstance, service: Service) {
  server.post<{ Body: ControlCommand }>(
    '/_control',
    { onRequest: onlyThisMachine },
    async ({ body }) => (await run(service, body)) ?? {},
  );
}

async function run(service: Service, order: ControlCommand) {
  const { state } = service;
  const accountOf = (email: string) => found(service.findAccountByEmail(email), 'AccountNotFound');
  switch (order?.command) {
    case 'reset':
      return service.reset();
    case 'addFault': {
      const { target, fault } = order;
      state.faults.push({ target, fault, timesLeft: target.times === 'always' ? Infinity : (target.times ?? 1) });
      return;
    }
    case 'clearFaults':
      state.faults = [];
      return;
    case 'setHabits':
      Object.assign(state.habits, order.habits);
      if (state.habits.chargesEndAs === 'Succeeded') endPendingCharges(service);
      return;
    case 'setRemoteConfig':
      for (const [key, value] of Object.entries(order.values)) {
        state.remoteConfig[key] = typeof value === 'string' ? value : JSON.stringify(value);
      }
      return;
    case 'moveClock':
      state.clockOffsetMs += order.minutes * MINUTE_MS;
      return { now: service.now() };
    case 'pushQueueEvent':
      return announce(service, accountOf(order.email).userId, order.type);
    case 'dropBrokerConnections':
      return state.broker.dropConnections();
    case 'writeAsProfessional':
      return writeAsProfessional(service, accountOf(order.email), order.professionalId, order.text);
    case 'readRequests':
      return state.requests.filter((request) => matchesTarget(request, order));
    case 'setFacts':
      return Object.assign(accountOf(order.email).facts, order.facts);
    default:
      throw new Refusal(400, 'UnknownCommand', 'Este comando não existe.');
  }
}
