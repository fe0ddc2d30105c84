import type { FastifyInstance } from 'fastify';
import { sendApplication, sendScript } from 'local-service/pages/sendApplication';

/** Stand-ins for the scripts and pages of outside services that keep nothing. */
export function vendorPageRoutes(server: FastifyInstance) {
  server.get('/call/external_api.js', async (_, reply) => sendScript(reply, 'videoCall'));
  server.get('/video-site/iframe_api', async (_, reply) => sendScript(reply, 'videoSite'));
  server.get('/web/chat-help', async (_, reply) => sendApplication(reply, { title: 'Ajuda', script: 'supportChat' }));
}
