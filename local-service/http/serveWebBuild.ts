import path from 'node:path';
import fastifyStatic from '@fastify/static';
import type { FastifyInstance } from 'fastify';
import { errorBody } from './errorBody';

/** Serves the exported browser build, if there is one, and refuses every other unknown address. */
export function serveWebBuild(server: FastifyInstance, folder: string | undefined) {
  if (folder) server.register(fastifyStatic, { root: path.resolve(folder) });
  server.setNotFoundHandler((request, reply) => {
    // The app takes a first link from the page's address, so any path may be asked for as a page.
    const isAppPage = request.headers.accept?.includes('text/html') && !request.url.startsWith('/web/');
    if (folder && request.method === 'GET' && isAppPage) return reply.sendFile('index.html');
    return reply.code(404).send(errorBody(404, 'NotFound', 'Este endereço não existe no serviço local.'));
  });
}
