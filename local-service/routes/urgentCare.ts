/*
 * Puts a person in the urgent care queue and plays the professional's part through a page.
 * Registering finds or opens a call and returns the page's link together with the credentials for
 * the queue. The buttons of that page post a move, which is announced to the user as one or more
 * events. The routes find calls in `service.state.urgentCalls`, by user for the app and by id for
 * the page.
 */
import { randomUUID } from 'node:crypto';
import type { SOSProviderConfig, SOSQueueRegistration } from 'app/services/sos/SOSService';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { localSecret } from 'local-service/credentials/localSecret';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { Fields } from 'local-service/http/Fields';
import { found } from 'local-service/http/found';
import { OWN_ADDRESS } from 'local-service/http/OWN_ADDRESS';
import { Refusal } from 'local-service/http/Refusal';
import { sendApplication } from 'local-service/pages/sendApplication';
import { announce, openQueue, topicOf } from 'local-service/rules/urgentCare';
import type { Service } from 'local-service/Service';

const CALL_PAGE = '/web/urgent-care';

/** What each button of the call's page makes the queue report. */
const EVENTS_BY_MOVE = {
  accept: ['call-accepted', 'professional-entered-call', 'patient-entered-call'],
  complete: ['call-completed'],
  leave: ['patient-removed-from-queue'],
};

/** The provider with a queue and a call page. Urgent care by phone is in `customer.ts`. */
export function urgentCareRoutes(server: FastifyInstance, service: Service) {
  const callOf = (userId: string) => service.state.urgentCalls.find((call) => call.userId === userId);
  // The page knows its call only by the id in the path. The result is undefined when no call has
  // that id.
  const callOfPage = ({ params }: FastifyRequest) =>
    service.state.urgentCalls.find(({ id }) => id === new Fields(params).text('id'));

  function enqueue(userId: string) {
    // `as const` keeps the stage a literal type instead of a plain string.
    const call = { id: randomUUID(), userId, stage: 'waiting' as const };
    openQueue(service, call);
    return call;
  }

  server.get('/services/customer/incident/version', async (request): Promise<SOSProviderConfig> => {
    const { userId, facts } = await requireAccount(service, request);
    return { provider: facts.urgentCare === 'queue' ? 'SARVANE' : 'DOVRIN', alreadyInCall: Boolean(callOf(userId)) };
  });

  server.post('/services/customer/v2/incident/register', async (request): Promise<SOSQueueRegistration> => {
    const { userId, facts } = await requireAccount(service, request);
    // Only accounts whose urgent care is `queue` can register; for the others the version route
    // names the other provider.
    if (facts.urgentCare !== 'queue')
      throw new Refusal(422, 'QueueNotInPlan', 'Seu plano não inclui este atendimento.');
    // Registering again returns the call the person already has, so the link stays the same and
    // nobody stands in the queue twice.
    const { id } = callOf(userId) ?? enqueue(userId);
    return {
      embeddedLink: `${OWN_ADDRESS}${CALL_PAGE}/${id}`,
      credentials: {
        server: `ws://${request.host}/queue`,
        login: userId,
        password: localSecret('broker', userId),
        virtualHost: 'urgent-care',
        topic: topicOf(service, userId),
      },
    };
  });

  server.get(`${CALL_PAGE}/:id`, async (request, reply) => {
    // A call that is no longer in the state shows as over, so an old link still opens a page.
    const data = { stage: callOfPage(request)?.stage ?? 'over' };
    return sendApplication(reply, { title: 'Atendimento urgente', script: 'urgentCall', data });
  });

  server.post(`${CALL_PAGE}/:id`, async (request) => {
    // A move, unlike opening the page, needs a call that exists. The user to notify is read from
    // that call.
    const { userId } = found(callOfPage(request), 'CallNotFound');
    const move = new Fields(request.body).oneOf('move', ['accept', 'complete', 'leave']);
    // The events go out in the order of the list: `accept` reports the acceptance first, then the
    // professional's entry, then the patient's.
    for (const type of EVENTS_BY_MOVE[move]) announce(service, userId, type);
    return {};
  });
}
