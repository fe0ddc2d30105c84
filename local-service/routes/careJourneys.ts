import type { FastifyInstance, FastifyRequest } from 'fastify';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { CARE_PLAN } from 'local-service/data/carePlan';
import { Fields } from 'local-service/http/Fields';
import { found } from 'local-service/http/found';
import { buildingProgressOf, careJourneyCard, careJourneyOf, overviewOf } from 'local-service/rules/careJourney';
import { CARE_TABS } from 'local-service/rules/careJourneyTabs';
import { omviJourneyCard, omviJourneyOf } from 'local-service/rules/describeOmviJourney';
import type { Service } from 'local-service/Service';

const BASE = '/services/journeys';
const SCREENINGS = `${BASE}/screenings`;

/** The list of all journeys, and what the screen of a coordinated-care journey shows. */
export function careJourneyRoutes(server: FastifyInstance, service: Service) {
  async function requireJourney(request: FastifyRequest) {
    const journey = careJourneyOf(service, await requireAccount(service, request));
    const id = new Fields(request.params).optionalText('journeyId');
    return found(!id || id === journey?.id ? journey : undefined, 'JourneyNotFound');
  }

  server.get(`${BASE}/v1/journey`, async (request) => {
    const account = await requireAccount(service, request);
    const omvi = omviJourneyOf(service, account.userId);
    return {
      cards: [careJourneyCard(service, account), omvi && omviJourneyCard(service, account, omvi)].filter(Boolean),
    };
  });

  server.get(`${SCREENINGS}/journey/user/progress`, async (request) =>
    found(buildingProgressOf(service, (await requireAccount(service, request)).userId), 'JourneyNotFound'),
  );

  // Without an id in the path, as after a link that names none, the person's own journey is meant.
  for (const journey of [SCREENINGS, `${SCREENINGS}/:journeyId`]) {
    server.get(`${journey}/overview`, async (request) => overviewOf(await requireJourney(request)));

    server.get(`${journey}/dashboard/tabs`, async (request) => {
      await requireJourney(request);
      return { header: { title: CARE_PLAN.title }, tabs: CARE_TABS.map(({ key, title }) => ({ key, title })) };
    });

    server.get(`${journey}/dashboard/tabs/:key`, async (request) => {
      const running = await requireJourney(request);
      const { key, title, sections } = found(
        CARE_TABS.find((tab) => tab.key === new Fields(request.params).text('key')),
        'TabNotFound',
      );
      return { tabs: [{ key, title, sections: sections(running, new Fields(request.headers).text('timezone')) }] };
    });
  }
}
