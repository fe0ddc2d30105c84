import type { FastifyInstance } from 'fastify';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { CONTENTS } from 'local-service/data/contents';
import { composeDashboard, DRAFT_VERSIONS } from 'local-service/data/dashboard';
import { Fields } from 'local-service/http/Fields';
import { found } from 'local-service/http/found';
import { paidAppointmentsOf } from 'local-service/rules/appointments';
import { describeContent } from 'local-service/rules/describeContent';
import { findProfessional } from 'local-service/rules/findProfessional';
import type { Service } from 'local-service/Service';

const BASE = '/services/dashboard/v1';
const SHOWN_CONTENTS = 4;

export function dashboardRoutes(server: FastifyInstance, service: Service) {
  function nextAppointment(userId: string) {
    const session = paidAppointmentsOf(service, userId).find((held) => new Date(held.startsAt) > service.now());
    if (!session) return undefined;
    const {
      id: professionalId,
      displayName: professionalName,
      imageUrl: professionalPicture,
    } = findProfessional(session.professionalId);
    const { id, startsAt } = session;
    return { id, startsAt, completed: false, professionalId, professionalName, professionalPicture };
  }

  server.get(`${BASE}/dashboard`, async (request) => {
    const { userId, profile } = await requireAccount(service, request);
    const version = new Fields(request.query).optionalText('version');
    const draft =
      version &&
      found(
        DRAFT_VERSIONS.find(({ id }) => id === version),
        'DashboardVersionNotFound',
      );
    const use = service.state.libraryUseByProfile.get(profile.profileId);
    return composeDashboard({
      appointment: nextAppointment(userId),
      contents: CONTENTS.slice(0, SHOWN_CONTENTS).map((content) => describeContent(content, use)),
      isDraft: Boolean(draft),
    });
  });

  server.get(`${BASE}/versions`, async (request) => {
    await requireAccount(service, request);
    return { data: new Fields(request.query).record('filter').text('state') === 'DRAFT' ? DRAFT_VERSIONS : [] };
  });
}
