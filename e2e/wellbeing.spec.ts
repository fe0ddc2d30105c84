import { expect, type Page } from '@playwright/test';
import { payForBooking } from './support/checkout';
import { answerForm, formOf } from './support/forms';
import { openLink } from './support/openLink';
import { people } from './support/people';
import { expectRoute, signIn } from './support/signIn';
import { test } from './support/test';

const CREATE_JOURNEY = '/services/journeys/journey/omvi';
const PLANS = '/main/subscriptions';
const QUICKLY = { timeoutToNextRequest: 200 };

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const press = (page: Page, name: string | RegExp) => button(page, name).click();
const heading = (page: Page, name: string) => page.getByRole('heading', { name });

/** Gives each question the choice at its place in the list, and sends the form. */
async function answerWith(page: Page, places: number[]) {
  for (const place of places) await formOf(page).locator('.choice').nth(place).click();
  await formOf(page).getByRole('button', { name: 'Enviar respostas' }).click();
}

async function openScreening(page: Page) {
  await signIn(page, people.lia);
  await press(page, 'Responder questionário');
}

test.beforeEach(({ service }) =>
  service.setRemoteConfig({
    OMVI_RESULT_REQUEST_CONFIG: QUICKLY,
    GUIDED_JOURNEY_SURVEY_RESULT_REQUEST_CONFIG: QUICKLY,
    POPULATION_MAPPING_SURVEY_RESULT_REQUEST_CONFIG: QUICKLY,
  }),
);

test('the well-being index is answered, read facet by facet, and becomes one journey', async ({ page, service }) => {
  await signIn(page, people.gabriela);
  await openLink(page, 'omvi/survey');
  await press(page, 'MEDIR AGORA');
  await answerForm(page, -1);

  await expect(page.getByText('Omvi Médio')).toBeVisible();
  await expect(button(page, /Exaustão.*100 \/ 100\s*Preocupante/)).toBeVisible();
  await press(page, /Demanda, controle e clareza.*100 \/ 100\s*Saudável/);
  await expect(page.getByText('demanda, controle e clareza está mais saudável')).toBeInViewport();
  await page.getByRole('tab', { name: 'Relacionamentos no trabalho' }).click();
  await expect(page.getByText('relacionamentos no trabalho está mais saudável')).toBeInViewport();
  await page.getByTestId('FacetSheet-close').click();

  await service.fail({ path: CREATE_JOURNEY, method: 'POST' });
  await press(page, 'Iniciar minha jornada');
  await press(page, 'Tentar novamente');
  await expectRoute(page, 'journey_omvi');
  await expect(page.getByTestId('burnout')).toBeVisible();
  expect(await service.requests(CREATE_JOURNEY, 'POST')).toHaveLength(2);
});

test('a newer result asks which journey to follow, and returns to the open one', async ({ page }) => {
  await signIn(page, people.bruno);
  await openLink(page, 'journeys/omvi', 'journey_omvi');
  await expect(page.getByTestId('burnout')).toBeVisible();
  await openLink(page, 'omvi/result', 'omvi_result');
  await press(page, 'Refazer avaliação');
  await answerForm(page);
  await press(page, 'Continuar minha jornada');
  await press(page, 'Iniciar nova jornada');

  await expectRoute(page, 'journey_omvi');
  await expect(page.getByTestId('demand')).toContainText('Recomendado');
});

test('the sheet of a blocked result covers no other screen, and works after the return', async ({ page, service }) => {
  await signIn(page, people.bruno);
  await openLink(page, 'omvi/result', 'omvi_result');
  await press(page, 'Refazer avaliação');
  await service.setFacts(people.bruno, { isOmviResultBlocked: true });
  await answerForm(page);
  await expect(button(page, 'Continuar jornada atual')).toBeVisible();

  await openLink(page, 'chat/101', 'chat_professional');
  await expect(button(page, 'Continuar jornada atual')).toBeHidden();
  await press(page, 'Voltar');
  await service.hang(`${CREATE_JOURNEY}/no-recalculate`);
  await press(page, 'Continuar jornada atual');
  await expect(button(page, 'Continuar jornada atual')).toHaveAttribute('aria-busy', 'true');
});

test('a screening leads to its result, a session and the start of the guided journey', async ({ page, service }) => {
  await openScreening(page);
  await answerWith(page, [0, 0, 2, 2, 0, 0, 0]);
  await expect(heading(page, 'Sinais de ansiedade')).toBeVisible();
  await press(page, 'Próximo profissional');
  await press(page, 'Estou disponível agora');
  await payForBooking(page);

  await service.moveClock(120);
  await openLink(page, 'journeys');
  await press(page, /Conhecer a jornada|Começar jornada/);
  await press(page, 'Ver como funciona');
  await press(page, 'Começar minha jornada');
  await expectRoute(page, 'journey_care');
});

test('somebody in danger is offered help at once, and still has it when the server refuses their sign-in', async ({
  page,
  service,
}) => {
  await openScreening(page);
  await expect(formOf(page).getByRole('heading')).toBeVisible();
  await service.fail({ path: PLANS, times: 20 }, 403);
  const plansAsked = async () => (await service.requests(PLANS)).length;
  const before = await plansAsked();
  await openLink(page, 'benefits');
  await expect.poll(plansAsked).toBeGreaterThan(before);
  await press(page, 'Voltar');
  await answerForm(page, -1);

  await expect(page.getByText(/CVV pelo 188.*SAMU no 192/)).toBeInViewport();
  await expect(button(page, /CVV/)).toBeInViewport();
  await expect(page.getByText('Próximo passo')).toBeHidden();
  await press(page, 'Dúvidas? Fale conosco');
  await expect.poll(plansAsked).toBeGreaterThan(before + 1);
  await expectRoute(page, 'sos_home');
  await expect(button(page, /CVV/)).toBeInViewport();

  await press(page, 'Voltar');
  await press(page, 'Voltar');
  await expectRoute(page, 'WELCOME_HOME_SCREEN');
});

test('the check-up leads on to the screening, and the NR-1 survey to the search', async ({ page, service }) => {
  await signIn(page, people.lia);
  await openLink(page, 'population-mapping/checkup');
  await expect(heading(page, 'Como você tem se sentido?')).toBeVisible();
  await press(page, 'Responder agora');
  await answerForm(page, -1);
  await expect(heading(page, 'Você merece apoio agora')).toBeVisible();
  await press(page, 'Responder à triagem');
  await expectRoute(page, 'GUIDED_JOURNEY_SURVEY');
  await press(page, 'Voltar');
  await expectRoute(page, 'journeys');

  await openLink(page, 'nr1/form');
  await answerForm(page);
  await press(page, 'Agendar sessão');
  await expectRoute(page, 'SearchProfessional');
  expect(await service.requests('/web/forms/nr1', 'POST')).toMatchObject([{ query: { company_ids: 'acolher' } }]);
});
