/*
 * Serves each entry of `WEB_PAGES` under `/web/`, and a 404 page for other paths there.
 */
import type { FastifyInstance } from 'fastify';
import { WEB_PAGES } from 'local-service/data/webPages';
import { sendPage } from 'local-service/pages/sendPage';

const MISSING = { title: 'Página não encontrada', html: '<p>O serviço local não tem esta página.</p>' };

export function webPageRoutes(server: FastifyInstance) {
  for (const [path, page] of Object.entries(WEB_PAGES)) {
    server.get(`/web/${path}`, async (_, reply) => sendPage(reply, page));
  }
  // The router prefers an exact path to a wildcard, so this catches only what has no route of its
  // own.
  server.get('/web/*', async (_, reply) => sendPage(reply.code(404), MISSING));
}
