/*
 * Serves fonts, scripts and small pages that the app would otherwise get from elsewhere. The
 * routes take no `Service`, so no answer depends on accounts or earlier requests.
 */
import path from 'node:path';
import fastifyStatic from '@fastify/static';
import type { FastifyInstance } from 'fastify';
import { Fields } from 'local-service/http/Fields';
import { escapeHtml } from 'local-service/pages/escapeHtml';
import { sendApplication, sendScript } from 'local-service/pages/sendApplication';
import { sendPage } from 'local-service/pages/sendPage';

/**
 * Built from this folder, so it does not depend on where the process was started.
 */
const FONTS = path.join(__dirname, '../../mobile-ui/typography/assets');

/** As the video site's own, this script only fetches the one that makes the player. */
const VIDEO_SITE_LOADER = `document.head.append(
  Object.assign(document.createElement('script'), { src: new URL('player.js', document.currentScript.src) }),
);`;

/** Stand-ins for the scripts and pages of outside services that keep nothing. */
export function vendorPageRoutes(server: FastifyInstance) {
  // Without `decorateReply: false` the plugin adds its methods to the reply, which clashes if it
  // is registered a second time on the same server.
  server.register(fastifyStatic, { root: FONTS, prefix: '/page-fonts', decorateReply: false });
  server.get('/call/external_api.js', async (_, reply) => sendScript(reply, 'videoCall'));
  server.get('/call/room', async () => ({}));
  // The loader resolves `player.js` against its own address, so both paths must stay in the same
  // folder.
  server.get('/video-site/iframe_api', async (_, reply) => reply.type('text/javascript').send(VIDEO_SITE_LOADER));
  server.get('/video-site/player.js', async (_, reply) => sendScript(reply, 'videoSite'));
  server.get('/video-site/video', async () => ({}));
  server.get('/web/whatsapp/:phone?', async (request, reply) => {
    const text = new Fields(request.query).optionalText('text');
    // The text comes from the query and goes into HTML, hence the escaping. Without a text the
    // page has only its first paragraph.
    const message = text ? `<p>Mensagem pronta: “${escapeHtml(text)}”</p>` : '';
    return sendPage(reply, {
      title: 'WhatsApp',
      html: `<p>No aplicativo publicado, aqui se abre a conversa.</p>${message}`,
    });
  });
  server.get('/web/chat-help', async (_, reply) => sendApplication(reply, { title: 'Ajuda', script: 'supportChat' }));
}
