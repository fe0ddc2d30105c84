import type { FastifyInstance, FastifyRequest } from 'fastify';
import { findCaller } from 'local-service/credentials/findCaller';
import { ALL_PROFESSIONALS } from 'local-service/data/professionals';
import { Fields } from 'local-service/http/Fields';
import { found } from 'local-service/http/found';
import { drawPortrait } from 'local-service/pages/drawPortrait';
import { escapeHtml } from 'local-service/pages/escapeHtml';
import { sendPage } from 'local-service/pages/sendPage';
import { describeProfessional } from 'local-service/rules/describeProfessional';
import { findProfessional } from 'local-service/rules/findProfessional';
import type { Service } from 'local-service/Service';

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
  server.get('/main/professionals/:id', async (request) =>
    describeProfessional(byId(request), (await findCaller(service, request)).subscription),
  );

  server.get('/main/professionals/slug/:slug', async (request) =>
    describeProfessional(bySlug(request), (await findCaller(service, request)).subscription),
  );

  server.get('/portraits/:id.svg', async (request, reply) =>
    reply
      .type('image/svg+xml; charset=utf-8')
      .header('cache-control', 'max-age=3600')
      .send(drawPortrait(byId(request))),
  );

  server.get('/web/professionals/:slug', async (request, reply) => {
    const { displayName, summary } = bySlug(request);
    return sendPage(reply, { title: displayName, html: `<p>${escapeHtml(summary)}</p>` });
  });
}
