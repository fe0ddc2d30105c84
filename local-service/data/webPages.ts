import type { IPage } from 'local-service/pages/sendPage';
import { ARTICLES } from './articles';

const URGENT_HELP = `<h2>Precisa de ajuda agora?</h2>
  <p>Ligue para o <a href="tel:188">CVV, 188</a> (24 horas, gratuito) ou para o <a href="tel:192">SAMU, 192</a>.</p>`;

const HELP = {
  title: 'Ajuda',
  html: `${URGENT_HELP}
      <h2>Não consigo entrar</h2>
      <p>Você pode <a href="/web/Account/ForgotPassword">criar uma nova senha</a>.</p>
      <h2>Onde está o código da minha empresa?</h2>
      <p>O RH costuma enviar por e-mail. Nesta demonstração, use EMPRESA10.</p>
      <h2>Posso falar com alguém?</h2>
      <p>Nesta demonstração não há equipe de atendimento.</p>`,
};

const STORE = {
  title: 'Loja de aplicativos',
  html: '<p>No aplicativo publicado, aqui se abre a loja do seu celular.</p>',
};

/** By their path below "/web/". */
export const WEB_PAGES: Record<string, IPage> = {
  'ajuda/faq/compartilhando-meus-registros-com-os-especialistas': {
    title: 'Compartilhando seus registros',
    html: `<h2>Quem vê o que eu compartilho?</h2>
      <p>Só a pessoa que você escolheu, e só os tipos de registro que você marcou. Sua empresa nunca vê.</p>
      <h2>Posso mudar de ideia?</h2>
      <p>Quando quiser: em Minhas sessões, abra uma sessão e toque em Acessos.</p>`,
  },
  'estudio-sereno': {
    title: 'Estúdio Sereno',
    html: '<p>Um estúdio inventado, que assina os sons de chuva desta demonstração.</p>',
  },
  'termos-de-uso': {
    title: 'Termos de uso',
    html: `<p>Este texto é um exemplo e não tem valor legal.</p>
      <h2>O que o Velmori faz</h2>
      <p>Ajudamos você a encontrar profissionais, agendar sessões por vídeo e se cuidar entre elas. Não somos um serviço de emergência.</p>
      <h2>Sua conta</h2>
      <p>A conta é só sua. Guarde bem a senha. Você pode excluir a conta quando quiser.</p>
      ${URGENT_HELP}`,
  },
  'politica-de-privacidade': {
    title: 'Política de privacidade',
    html: `<p>Este texto é um exemplo e não tem valor legal.</p>
      <h2>O que guardamos</h2>
      <p>Seus dados de cadastro, seus agendamentos e o que você registra no aplicativo.</p>
      <h2>Nesta demonstração</h2>
      <p>O serviço local guarda tudo apenas na memória do computador em que roda, e apaga ao ser encerrado.</p>`,
  },
  'receita-de-exemplo': {
    title: 'Orientações para o sono',
    html: `<p>Este documento é um exemplo: não é uma receita nem um conselho médico.</p>
      <p>Deite e levante em horários parecidos, e deixe as telas de lado uma hora antes de dormir.</p>`,
  },
  ajuda: HELP,
  'email-validado': { title: 'Confirmação de e-mail', html: '<p>Você já pode voltar ao aplicativo.</p>' },
  'store/android': STORE,
  'store/ios': STORE,
  ...Object.fromEntries(
    ARTICLES.map(({ slug, title, paragraphs }) => [
      `artigos/${slug}`,
      { title, html: paragraphs.map((paragraph) => `<p>${paragraph}</p>`).join('') },
    ]),
  ),
};
