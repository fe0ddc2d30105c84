import path from 'node:path';
import fastifyStatic from '@fastify/static';
import type { FastifyInstance } from 'fastify';
import { errorBody } from './errorBody';

// Scripts, fonts and pictures bear a hash of their content, so a browser never has to ask for them again.
const NAMED_BY_CONTENT = /[.-][0-9a-f]{32}(@\dx)?\.\w+$/;

/** Serves the exported browser build, if there is one, and refuses every other unknown address. */
export function serveWebBuild(server: FastifyInstance, folder: string | undefined) {
  if (folder) {
    server.register(fastifyStatic, {
      root: path.resolve(folder),
      cacheControl: false,
      setHeaders: (response, file) =>
        response.setHeader('cache-control', NAMED_BY_CONTENT.test(file) ? 'max-age=31536000, immutable' : 'no-cache'),
    });
  }
  server.setNotFoundHandler((request, reply) => {
    // The app takes a first link from the page's address, so any path may be asked for as a page.
    const isAppPage = request.headers.accept?.includes('text/html') && !request.url.startsWith('/web/');
    if (folder && request.method === 'GET' && isAppPage) return reply.sendFile('index.html');
    return reply.code(404).send(errorBody(404, 'NotFound', 'Este endereço não existe no serviço local.'));
  });
}
