import type { FastifyInstance, FastifyRequest } from 'fastify';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { createOmviJourney } from 'local-service/data/omviJourneys';
import { Fields } from 'local-service/http/Fields';
import { found } from 'local-service/http/found';
import { describeOmviJourney, omviJourneyOf } from 'local-service/rules/describeOmviJourney';
import { dimensionLevelOf, omviSubmissionsOf } from 'local-service/rules/omviResults';
import type { Service } from 'local-service/Service';

const BASE = '/services/journeys';
const MOST_PRESSING_FIRST = ['superior', 'average', 'lower'];

export function omviJourneyRoutes(server: FastifyInstance, service: Service) {
  async function requireJourney(request: FastifyRequest) {
    const { userId } = await requireAccount(service, request);
    return found(omviJourneyOf(service, userId), 'JourneyNotFound');
  }

  server.get(`${BASE}/journey/omvi`, async (request) => {
    const account = await requireAccount(service, request);
    const record = omviJourneyOf(service, account.userId);
    return { found: Boolean(record), data: record && describeOmviJourney(service, account, record) };
  });

  server.post(`${BASE}/journey/omvi`, async (request) => {
    const { userId } = await requireAccount(service, request);
    const body = new Fields(request.body);
    const opensInOrder = body.record('experiment').text('dimensionUnlockType') !== 'unlocked';
    const journey = createOmviJourney(service.nextId(), userId, service.now().toISOString(), opensInOrder);
    const formToken = body.text('formToken');
    const sent = found(
      omviSubmissionsOf(service, userId).find(({ responseId }) => responseId === formToken),
      'ResultNotFound',
    );
    const dimensions = journey.dimensions
      .map((dimension) => ({ ...dimension, level: dimensionLevelOf(sent, dimension.name) }))
      .sort((one, other) => MOST_PRESSING_FIRST.indexOf(one.level) - MOST_PRESSING_FIRST.indexOf(other.level));
    service.state.omviJourneys.push({ ...journey, formToken, dimensions });
    return { journeyId: journey.id };
  });

  server.post(`${BASE}/journey/omvi/no-recalculate`, async (request) => {
    (await requireJourney(request)).formToken = new Fields(request.body).text('testId');
    return {};
  });

  server.patch(`${BASE}/journey/:id/finish`, async (request) => {
    const own = await requireJourney(request);
    const journey = found(own.id === new Fields(request.params).text('id') ? own : undefined, 'JourneyNotFound');
    journey.endDate ??= service.now().toISOString();
    return {};
  });

  // It isn't checked that the dimension is done: the player's last report may still be on its way.
  server.patch(`${BASE}/dimension/:id/finish`, async (request) => {
    const { dimensions, opensInOrder } = await requireJourney(request);
    const index = dimensions.findIndex(({ id }) => id === new Fields(request.params).number('id'));
    found(dimensions[index], 'DimensionNotFound').endDate ??= service.now().toISOString();
    return { dimensionUnlocked: opensInOrder ? dimensions[index + 1]?.id : undefined };
  });
}
