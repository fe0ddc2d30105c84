import { randomUUID } from 'node:crypto';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { FORMS, type IQuestion } from 'local-service/data/forms';
import { Fields } from 'local-service/http/Fields';
import { found } from 'local-service/http/found';
import { Refusal } from 'local-service/http/Refusal';
import { sendApplication, sendScript } from 'local-service/pages/sendApplication';
import { recordScreening } from 'local-service/rules/screenings';
import type { Service } from 'local-service/Service';

/** Stands in for the form service: its embed script, and forms that keep what is sent. */
export function formRoutes(server: FastifyInstance, service: Service) {
  server.get('/form-service/embed.js', async (_, reply) => sendScript(reply, 'formEmbed'));

  server.get('/web/forms/:name', async (request, reply) => {
    const { form } = formOf(request);
    return sendApplication(reply, { title: form.title, script: 'form', data: form });
  });

  server.post<{ Querystring: Record<string, string> }>('/web/forms/:name', async (request) => {
    const { name, form } = formOf(request);
    const given = new Fields(request.body);
    const answers = Object.fromEntries(form.questions.map((question) => [question.id, readAnswer(given, question)]));
    const responseId = randomUUID();
    const hidden = { ...request.query };
    const sent = { responseId, form: name, hidden, answers, submittedAt: service.now() };
    service.state.formSubmissions.push(sent);

    const account = service.state.accounts.find(({ userId }) => userId === hidden.user_id);
    if (account && name === 'triage') recordScreening(service, account, sent);
    if (account && name === 'nr1') account.facts.canAnswerNR1 = false;
    return { responseId };
  });
}

function formOf(request: FastifyRequest) {
  const name = new Fields(request.params).text('name');
  return { name, form: found(Object.hasOwn(FORMS, name) ? FORMS[name] : undefined, 'FormNotFound') };
}

function readAnswer(given: Fields, { id, choices }: IQuestion): number | string {
  if (!choices) return given.optionalText(id) ?? '';
  const place = given.number(id);
  if (!(place in choices)) throw new Refusal(400, 'InvalidAnswer', 'Escolha uma das opções.');
  return place;
}
