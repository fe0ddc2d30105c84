import type { FastifyInstance } from 'fastify';
import { findAccountByToken } from 'local-service/credentials/requireAccount';
import type { IAccount } from 'local-service/data/people';
import { Fields } from 'local-service/http/Fields';
import { Refusal } from 'local-service/http/Refusal';
import { escapeHtml } from 'local-service/pages/escapeHtml';
import { form } from 'local-service/pages/form';
import { type IPage, sendPage } from 'local-service/pages/sendPage';
import { requireStrongPassword } from 'local-service/rules/requireStrongPassword';
import { requireValidEmail } from 'local-service/rules/requireValidEmail';
import type { Service } from 'local-service/Service';
import { askForPassword } from './passwordPages';

interface IAccountForm {
  ask(account: IAccount, problem?: string): IPage;
  /** Throws a `Refusal` to ask again. */
  save(account: IAccount, entries: Fields): IPage | Promise<IPage>;
}

const SIGNED_OUT = { title: 'Entre de novo', html: '<p>Abra esta página pelo aplicativo, em Minha conta.</p>' };

/** The pages that the account screen opens with the user's ID token, and the page of a shared invitation. */
export function accountPageRoutes(server: FastifyInstance, service: Service) {
  function serveForm(url: string, { ask, save }: IAccountForm) {
    server.route({
      method: ['GET', 'POST'],
      url,
      async handler(request, reply) {
        const account = await findAccountByToken(service, new Fields(request.query).text('token'));
        if (!account) return sendPage(reply.code(401), SIGNED_OUT);
        if (request.method !== 'POST') return sendPage(reply, ask(account));
        try {
          return sendPage(reply, await save(account, new Fields(request.body)));
        } catch (error) {
          if (!(error instanceof Refusal)) throw error;
          return sendPage(reply.code(400), ask(account, error.messageI18n));
        }
      },
    });
  }

  serveForm('/web/auth/reset-password/', {
    ask: (_, problem) => askForPassword(problem),
    async save({ profile }, entries) {
      const password = requireStrongPassword(entries.text('password'));
      await service.identity.resetPassword(await service.identity.createResetCode(profile.email), password);
      return { title: 'Senha alterada', html: '<p>Da próxima vez, entre com a nova senha.</p>' };
    },
  });

  serveForm('/web/auth/recovery-email/update/', {
    ask({ recoveryEmail = '' }, problem) {
      const field = `<label>E-mail de recuperação <input name="email" type="email" value="${escapeHtml(recoveryEmail)}" required></label>`;
      const hint = 'Um segundo endereço, para o caso de você perder o acesso ao principal.';
      return { title: 'E-mail de recuperação', html: form(hint, field, 'Salvar e-mail', problem) };
    },
    save(account, entries) {
      account.recoveryEmail = requireValidEmail(entries.text('email'));
      return {
        title: 'E-mail salvo',
        html: `<p>Seu e-mail de recuperação é ${escapeHtml(account.recoveryEmail)}.</p>`,
      };
    },
  });

  server.get('/web/auth/signup/user/:code', async (request, reply) => {
    const link = `velmori://auth/signup/user/${encodeURIComponent(new Fields(request.params).text('code'))}`;
    return sendPage(reply, {
      title: 'Você recebeu um convite',
      html: `<p>Crie sua conta no aplicativo para usar o crédito na primeira sessão.</p>
        <p><a href="/#/open?link=${escapeHtml(link)}">Abrir o Velmori</a></p>`,
    });
  });
}
