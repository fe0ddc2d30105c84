import type { IncidentInformation, SOSRegistration } from 'app/services/customer/CustomerService';
import type { FastifyInstance } from 'fastify';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { Fields } from 'local-service/http/Fields';
import { MINUTE_MS } from 'local-service/rules/durations';
import { subscriptionsOf } from 'local-service/rules/subscriptionsOf';
import type { Service } from 'local-service/Service';

const BASE = '/services/customer/v1';
const RECENT_INCIDENT_MS = 30 * MINUTE_MS;
/** The CVV's real line, since the demo has no call centre and nobody in need may reach an invented number. */
const CALL_CENTER_PHONE = '188';

export function customerRoutes(server: FastifyInstance, service: Service) {
  server.get(`${BASE}/plan/eligibility`, async (request) => ({
    isEligible: (await requireAccount(service, request)).facts.isEligibleProspect,
  }));

  server.get(`${BASE}/incident/info`, async (request): Promise<IncidentInformation> => {
    const { profile, facts } = await requireAccount(service, request);
    const sosCallCenter = facts.urgentCare === 'call-back' ? undefined : { phoneNumber: CALL_CENTER_PHONE };
    return { phoneNumber: profile.phoneNumber, sosCallCenter };
  });

  server.post(`${BASE}/incident`, async (request): Promise<SOSRegistration> => {
    const { userId } = await requireAccount(service, request);
    new Fields(request.body).text('origin');
    const { lastIncidentByUser } = service.state;
    const isCovered = subscriptionsOf(service, userId).some(
      ({ active, plan }) => active && plan.type === 'corporate_subscription',
    );
    if (!isCovered) return { registered: false, reason: 'invalid-plan-subscription' };
    if (service.now().getTime() - (lastIncidentByUser.get(userId)?.getTime() ?? 0) < RECENT_INCIDENT_MS) {
      return { registered: false, reason: 'recent-incident-exists' };
    }
    lastIncidentByUser.set(userId, service.now());
    return { registered: true };
  });
}
