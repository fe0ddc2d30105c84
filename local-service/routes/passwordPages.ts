import type { FastifyInstance } from 'fastify';
import { Fields } from 'local-service/http/Fields';
import { Refusal } from 'local-service/http/Refusal';
import { unlessRefused } from 'local-service/identity/unlessRefused';
import { form } from 'local-service/pages/form';
import { type IPage, sendPage } from 'local-service/pages/sendPage';
import { requireStrongPassword } from 'local-service/rules/requireStrongPassword';
import type { Service } from 'local-service/Service';

const FORGOT = '/web/Account/ForgotPassword';
const RESET = '/web/Account/ResetPassword';

const DONE = { title: 'Senha alterada', html: '<p>Volte ao aplicativo e entre com a nova senha.</p>' };

export function passwordPageRoutes(server: FastifyInstance, service: Service) {
  server.get(FORGOT, async (_, reply) => sendPage(reply, askForEmail()));

  server.post(FORGOT, async (request, reply) => {
    const account = service.findAccountByEmail(new Fields(request.body).text('email'));
    if (!account) return sendPage(reply.code(404), askForEmail('Não encontramos uma conta com este e-mail.'));
    const oobCode = await service.identity.createResetCode(account.profile.email);
    return sendPage(reply, {
      title: 'Seu link está pronto',
      html: `<p>O serviço local não envia e-mails, então o link fica aqui mesmo.</p>
        <p><a href="${RESET}?${new URLSearchParams({ oobCode })}">Criar nova senha</a></p>`,
    });
  });

  server.get(RESET, async (_, reply) => sendPage(reply, askForPassword()));

  server.post(RESET, async (request, reply) => {
    try {
      const password = requireStrongPassword(new Fields(request.body).text('password'));
      const reset = service.identity.resetPassword(new Fields(request.query).text('oobCode'), password);
      if (await unlessRefused(reset.then(() => true))) return sendPage(reply, DONE);
      return sendPage(reply.code(400), askForEmail('Este link não vale mais. Peça um novo.'));
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      return sendPage(reply.code(400), askForPassword(error.messageI18n));
    }
  });
}

function askForEmail(problem?: string): IPage {
  const field = '<label>E-mail <input name="email" type="email" autocomplete="username" required></label>';
  return { title: 'Esqueceu a senha?', html: form('Informe o e-mail da sua conta.', field, 'Receber link', problem) };
}

export function askForPassword(problem?: string): IPage {
  const hint = 'Use 8 caracteres ou mais, com letra maiúscula, letra minúscula, número e símbolo.';
  const field =
    '<label>Nova senha <input name="password" type="password" autocomplete="new-password" required></label>';
  return { title: 'Crie uma nova senha', html: form(hint, field, 'Salvar senha', problem) };
}
