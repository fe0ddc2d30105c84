import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { FRAME_BRIDGE } from 'app/platform/web-page/FRAME_BRIDGE';
import { inScript } from 'app/platform/web-page/inScript';
import type { FastifyReply } from 'fastify';
import { escapeHtml } from './escapeHtml';

const read = (name: string) => readFile(path.join(__dirname, 'browser', name), 'utf8');

/** A script of the folder `browser`, after the helpers and the look that they all share. */
async function bundle(name: string, data?: object): Promise<string> {
  const [helpers, look, script] = await Promise.all([read('helpers.js'), read('look.css'), read(`${name}.js`)]);
  return `((DATA, LOOK) => {\n${helpers}\n${script}\n})(${inScript(data)}, ${inScript(look)});`;
}

/** Sends a script that a vendor would serve, and that the app's pages load. */
export async function sendScript(reply: FastifyReply, name: string) {
  return reply.type('text/javascript; charset=utf-8').send(await bundle(name));
}

interface IApplication {
  title: string;
  /** Draws the whole page. */
  script: string;
  /** The script knows it as `DATA`. */
  data?: object;
}

/** A page that fills the app's screen, without the frame of `sendPage`. */
export async function sendApplication(reply: FastifyReply, { title, script, data }: IApplication) {
  return reply.type('text/html; charset=utf-8').send(`<!doctype html>
<html lang="pt-BR">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title>
${FRAME_BRIDGE}
<body><script>${await bundle(script, data)}</script></body>
</html>`);
}
