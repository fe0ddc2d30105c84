import type { FastifyInstance } from 'fastify';
import { requireProfile } from 'local-service/credentials/requireProfile';
import { PROFESSIONAL_REASONS } from 'local-service/data/taxonomy';
import { Fields } from 'local-service/http/Fields';
import { pageOf } from 'local-service/http/pageOf';

export function taxonomyRoutes(server: FastifyInstance) {
  server.get('/main/taxonomy', async (request) => {
    requireProfile(request);
    const query = new Fields(request.query);
    query.oneOf('context', ['professional_reason']);
    return pageOf(PROFESSIONAL_REASONS, query, 150).data;
  });
}
