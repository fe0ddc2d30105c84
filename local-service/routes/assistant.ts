/*
 * Serves a chat page for people with an account and a public page that presents the assistant. The
 * chat page is opened by address, so its token comes in the query parameter t. Without an account
 * for that token the answer is a 401 page that points back to the app.
 */
import type { FastifyInstance } from 'fastify';
import { findAccountByToken } from 'local-service/credentials/requireAccount';
import { Fields } from 'local-service/http/Fields';
import { sendApplication } from 'local-service/pages/sendApplication';
import { sendPage } from 'local-service/pages/sendPage';
import type { Service } from 'local-service/Service';

const SIGNED_OUT = {
  title: 'Entre para conversar',
  html: '<p>Abra esta conversa pelo aplicativo, com a sua conta.</p>',
};
const WAITING_LIST = {
  title: 'Conheça Orlin',
  html: `<p>Orlin escuta você a qualquer hora, sugere exercícios e ajuda a encontrar quem possa cuidar de você.</p>
    <p>Nesta demonstração não há lista de espera.</p>
    <p><a href="velmori://orlin">Conversar com Orlin agora</a></p>`,
};

/** The two pages of the assistant. */
export function assistantRoutes(server: FastifyInstance, service: Service) {
  server.get('/web/orlin', async (request, reply) => {
    const account = await findAccountByToken(service, new Fields(request.query).optionalText('t') ?? '');
    if (!account) return sendPage(reply.code(401), SIGNED_OUT);
    // The page gets the user id and the first word of the display name, or no first name if none
    // is set.
    const data = { userId: account.userId, firstName: account.profile.displayName?.split(' ')[0] };
    return sendApplication(reply, { title: 'Orlin', script: 'assistant', data });
  });

  server.get('/web/site/orlin', async (_, reply) => sendPage(reply, WAITING_LIST));
}
