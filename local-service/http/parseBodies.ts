import type { FastifyInstance } from 'fastify';

export function parseBodies(server: FastifyInstance) {
  const parseJson = server.getDefaultJsonParser('error', 'error');
  // The app names JSON as the content type also when it sends no body.
  server.addContentTypeParser<string>('application/json', { parseAs: 'string' }, (request, text, done) =>
    text === '' ? done(null, undefined) : parseJson(request, text, done),
  );
  server.addContentTypeParser<string>('application/x-www-form-urlencoded', { parseAs: 'string' }, (_, text, done) =>
    done(null, Object.fromEntries(new URLSearchParams(text))),
  );
}
