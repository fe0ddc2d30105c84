import path from 'node:path';
import fastifyStatic from '@fastify/static';
import type { FastifyInstance } from 'fastify';
import { Fields } from 'local-service/http/Fields';
import { escapeHtml } from 'local-service/pages/escapeHtml';
import { sendApplication, sendScript } from 'local-service/pages/sendApplication';
import { sendPage } from 'local-service/pages/sendPage';

const FONTS = path.join(__dirname, '../../mobile-ui/typography/assets');

/** Stand-ins for the scripts and pages of outside services that keep nothing. */
export function vendorPageRoutes(server: FastifyInstance) {
  server.register(fastifyStatic, { root: FONTS, prefix: '/page-fonts', decorateReply: false });
  server.get('/call/external_api.js', async (_, reply) => sendScript(reply, 'videoCall'));
  server.get('/video-site/iframe_api', async (_, reply) => sendScript(reply, 'videoSite'));
  server.get('/web/whatsapp/:phone?', async (request, reply) => {
    const text = new Fields(request.query).optionalText('text');
    const message = text ? `<p>Mensagem pronta: “${escapeHtml(text)}”</p>` : '';
    return sendPage(reply, {
      title: 'WhatsApp',
      html: `<p>No aplicativo publicado, aqui se abre a conversa.</p>${message}`,
    });
  });
  server.get('/web/chat-help', async (_, reply) => sendApplication(reply, { title: 'Ajuda', script: 'supportChat' }));
}
