import type { FastifyInstance } from 'fastify';
import { requireProfile } from 'local-service/credentials/requireProfile';
import { PROFESSIONAL_REASONS, SPECIALTIES } from 'local-service/data/taxonomy';
import { Fields } from 'local-service/http/Fields';
import { pageOf } from 'local-service/http/pageOf';

export function taxonomyRoutes(server: FastifyInstance) {
  server.get('/main/taxonomy', async (request) => {
    requireProfile(request);
    const query = new Fields(request.query);
    query.oneOf('context', ['professional_reason']);
    return pageOf(PROFESSIONAL_REASONS, query, 150).data;
  });

  server.get('/main/taxonomy/search', async (request) => {
    requireProfile(request);
    const query = new Fields(request.query);
    const isSpecialty = query.oneOf('category', ['specialty', 'reason']) === 'specialty';
    return pageOf<object>(isSpecialty ? SPECIALTIES : PROFESSIONAL_REASONS, query, 150).data;
  });
}
