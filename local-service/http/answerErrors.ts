import type { FastifyError, FastifyInstance } from 'fastify';
import { errorBody } from './errorBody';
import { Refusal } from './Refusal';

export function answerErrors(server: FastifyInstance) {
  server.setErrorHandler<FastifyError>((error, request, reply) => {
    if (error instanceof Refusal) {
      const body = errorBody(error.status, error.message, error.messageI18n);
      return reply.code(error.status).send({ ...body, ...error.details });
    }
    const status = error.statusCode ?? 500;
    if (status >= 500) request.log.error(error);
    return reply.code(status).send(errorBody(status, error.message));
  });
}
