import type { FastifyInstance } from 'fastify';
import { bearerOf } from 'local-service/credentials/bearerOf';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { composeHome, composeVisitorsHome } from 'local-service/dashboard/composeHome';
import { DRAFTS } from 'local-service/dashboard/drafts';
import { Fields } from 'local-service/http/Fields';
import { found } from 'local-service/http/found';
import { SVG_TYPE } from 'local-service/http/SVG_TYPE';
import { sendPage } from 'local-service/pages/sendPage';
import type { Service } from 'local-service/Service';

const BASE = '/services/dashboard/v1';

const BANNER = `<svg xmlns="http://www.w3.org/2000/svg" width="358" height="118" viewBox="0 0 358 118">
  <rect width="358" height="118" rx="8" fill="#D3F0EB"/>
  <g fill="#1F8A7D" fill-opacity=".25"><circle cx="298" cy="59" r="46"/><circle cx="298" cy="59" r="31"/><circle cx="298" cy="59" r="16"/></g>
  <g font-family="Helvetica, Arial, sans-serif" fill="#0F453E">
    <text x="16" y="54" font-size="18" font-weight="700">Sete passos para a calma</text>
    <text x="16" y="78" font-size="13">Uma prática curta por dia</text>
  </g>
</svg>`;

const posting = (label: string, message: object) =>
  `<p><button onclick='ReactNativeWebView.postMessage(${JSON.stringify(JSON.stringify(message))})'>${label}</button></p>`;

const MODAL_PAGE = {
  title: 'Novidades na biblioteca',
  html: `<style>body { padding-top: 96px; background: #5127A4 } footer { color: #EEE6FC }</style>
    <p>Chegaram novas práticas para desacelerar antes de dormir.</p>
    ${posting('Conhecer a biblioteca', { action: 'deeplink', url: 'velmori://library', id: 'open' })}
    ${posting('Gostei da novidade', { action: 'react', id: 'like' })}
    ${posting('Agora não', { action: 'close' })}`,
};

export function dashboardRoutes(server: FastifyInstance, service: Service) {
  server.get(`${BASE}/dashboard`, async (request) => {
    if (!bearerOf(request)) return composeVisitorsHome();
    const account = await requireAccount(service, request);
    const version = new Fields(request.query).optionalText('version');
    if (!version) return composeHome(service, account);
    const draft = DRAFTS.find(({ id }) => id === version);
    return found(draft, 'DashboardVersionNotFound').compose(service, account);
  });

  server.get(`${BASE}/versions`, async (request) => {
    await requireAccount(service, request);
    const drafts = new Fields(request.query).record('filter').text('state') === 'DRAFT' ? DRAFTS : [];
    return { data: drafts.map(({ id, name, createdBy }) => ({ id, name, createdBy })) };
  });

  server.patch('/services/professional/professional-tasks/:id', async (request) => {
    const { userId } = await requireAccount(service, request);
    const id = new Fields(request.params).number('id');
    const isCompleted = new Fields(request.body).flag('isCompleted');
    const activity = service.state.activities.find((held) => held.id === id && held.userId === userId);
    if (activity) activity.isCompleted = isCompleted;
    return { affected: activity ? 1 : 0 };
  });

  server.get('/web/modal', async (_, reply) => sendPage(reply, MODAL_PAGE));
  server.get('/web/static/dashboard/banner.svg', async (_, reply) => reply.type(SVG_TYPE).send(BANNER));
}
