import type { Recommendations } from 'app/services/professionals/ProfessionalService';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { findCaller } from 'local-service/credentials/findCaller';
import { requireAccount } from 'local-service/credentials/requireAccount';
import type { IProfessionalRecord } from 'local-service/data/professionalRecord';
import { ALL_PROFESSIONALS } from 'local-service/data/professionals';
import { Fields } from 'local-service/http/Fields';
import { found } from 'local-service/http/found';
import { SVG_TYPE } from 'local-service/http/SVG_TYPE';
import { drawPortrait } from 'local-service/pages/drawPortrait';
import { escapeHtml } from 'local-service/pages/escapeHtml';
import { sendPage } from 'local-service/pages/sendPage';
import { describeProfessional } from 'local-service/rules/describeProfessional';
import { findProfessional } from 'local-service/rules/findProfessional';
import { searchProfessionals } from 'local-service/rules/searchProfessionals';
import type { Service } from 'local-service/Service';

const RECOMMENDED = 3;

const byId = (request: FastifyRequest) => findProfessional(new Fields(request.params).text('id'));

function bySlug(request: FastifyRequest) {
  const wanted = new Fields(request.params).text('slug');
  return found(
    ALL_PROFESSIONALS.find(({ slug }) => slug === wanted),
    'ProfessionalNotFound',
  );
}

/** Open to visitors, who get the list prices. */
export function professionalRoutes(server: FastifyInstance, service: Service) {
  /** With the ratings that were given since the service started. */
  async function profileOf(record: IProfessionalRecord, request: FastifyRequest) {
    const given = service.state.professionalRatings.filter(({ professionalId }) => professionalId === record.id);
    const total = record.rating.total + given.length;
    const stars = given.reduce((sum, { value }) => sum + value, record.rating.value * record.rating.total);
    const rating = given.length > 0 ? { value: stars / total, total } : record.rating;
    return describeProfessional({ ...record, rating }, (await findCaller(service, request)).subscription);
  }

  server.get('/main/professionals/:id', (request) => profileOf(byId(request), request));

  server.get('/main/professionals/slug/:slug', (request) => profileOf(bySlug(request), request));

  server.get('/main/context-flow/profile/recommendations', async (request): Promise<Recommendations> => {
    await requireAccount(service, request);
    const best = searchProfessionals(new Fields({ sort: 'score' })).filter(({ blockNewClients }) => !blockNewClients);
    return { professionals: best.slice(0, RECOMMENDED).map((one) => describeProfessional(one)), complaintIds: [] };
  });

  server.get('/portraits/:id.svg', async (request, reply) =>
    reply
      .type(SVG_TYPE)
      .header('cache-control', 'max-age=3600')
      .send(drawPortrait(byId(request))),
  );

  server.get('/web/professionals/:slug', async (request, reply) => {
    const { displayName, summary } = bySlug(request);
    return sendPage(reply, { title: displayName, html: `<p>${escapeHtml(summary)}</p>` });
  });
}
