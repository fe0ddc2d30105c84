import { once } from 'node:events';
import { setTimeout as sleep } from 'node:timers/promises';
import type { FastifyInstance, FastifyReply } from 'fastify';
import { errorBody } from 'local-service/http/errorBody';
import type { Fault, IFaultTarget, IReceivedRequest } from './ControlCommand';
import { matchesTarget } from './matchesTarget';
import { writeNulls } from './writeNulls';

const KEPT_REQUESTS = 1000;

export interface IPendingFault {
  target: IFaultTarget;
  fault: Fault;
  timesLeft: number;
}

interface IWatchedState {
  requests: IReceivedRequest[];
  faults: IPendingFault[];
}

/** Notes each request, and spoils its answer when `/_control` asked for that. */
export function watchRequests(server: FastifyInstance, service: { state: IWatchedState }) {
  server.addHook('preHandler', async ({ method, url, query, headers, body }, reply) => {
    const [path = ''] = url.split('?');
    if (path === '/_control') return;

    const { requests, faults } = service.state;
    const received = { method, path, query, headers, body };
    if (requests.push(received) > KEPT_REQUESTS) requests.shift();

    const pending = faults.find((candidate) => candidate.fault.kind !== 'writeNull' && isDue(candidate, received));
    if (!pending) return;
    pending.timesLeft -= 1;
    return applyFault(pending.fault, reply);
  });

  server.addHook('preSerialization', async ({ method, url }, _reply, payload) => {
    const [path = ''] = url.split('?');
    if (path === '/_control') return payload;

    let answer = payload;
    for (const pending of service.state.faults) {
      if (pending.fault.kind !== 'writeNull' || !isDue(pending, { method, path })) continue;
      pending.timesLeft -= 1;
      answer = writeNulls(answer, pending.fault.fields);
    }
    return answer;
  });
}

function isDue({ target, timesLeft }: IPendingFault, request: Pick<IReceivedRequest, 'method' | 'path'>): boolean {
  return timesLeft > 0 && matchesTarget(request, target);
}

async function applyFault(fault: Fault, reply: FastifyReply) {
  switch (fault.kind) {
    case 'fail':
      return reply.code(fault.status).send(fault.body ?? errorBody(fault.status, 'FailedOnRequest'));
    case 'garble':
      return reply.type('application/json').send('{"data":[{"id":');
    case 'delay':
      return sleep(fault.ms, undefined, { ref: false });
    case 'hang':
      reply.hijack();
      return once(reply.raw, 'close');
  }
}
