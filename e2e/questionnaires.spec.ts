import { expect, type Page } from '@playwright/test';
import { bookFirstFreeTime, payForBooking } from './support/checkout';
import { button } from './support/locators';
import { people } from './support/people';
import { expectRoute, signIn } from './support/signIn';
import { recorded, test } from './support/test';

const RECEPTION = '/services/chart/triage';
const RATING = '/services/surveys/v1/journey-rating/300';

const choose = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).click();
const tick = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true }).click();
const asked = (page: Page, name: RegExp) => expect(page.getByRole('heading', { name })).toBeInViewport({ ratio: 1 });

test('the questions before a first session reach the professional once, also after a refusal', async ({
  page,
  service,
}) => {
  await signIn(page, people.ana);
  await bookFirstFreeTime(page, 'Camila Nascimento');
  await payForBooking(page);
  await button(page, 'Responder perguntas').click();

  await tick(page, 'Trabalho');
  await tick(page, 'Outro motivo');
  await button(page, 'Continuar').click();
  await expect(page.getByText('Escreva o motivo para continuar.')).toBeInViewport();
  await page.getByRole('textbox', { name: 'Outro motivo' }).fill('Sono');
  await button(page, 'Continuar').click();

  await asked(page, /algum remédio/);
  await choose(page, 'Sim');
  await page.getByRole('textbox', { name: 'Qual remédio?' }).fill('Sertralina');
  await asked(page, /Qual remédio/);
  await button(page, 'Voltar').click();
  await choose(page, 'Não');
  await asked(page, /mais difícil/);

  await button(page, 'Fechar').click();
  await expect(page.getByRole('dialog')).toContainText('ajudam Camila a preparar');
  await button(page, 'Continuar respondendo').click();

  await service.fail({ path: RECEPTION, method: 'POST' });
  await button(page, 'Enviar').click();
  await expect(page.getByText('Algo não deu certo')).toBeVisible();
  await button(page, 'Enviar').dblclick();
  await expectRoute(page, 'RECEPTION_SUCCESS');

  const sent = await service.requests(RECEPTION, 'POST');
  expect(sent).toHaveLength(2);
  expect(sent[1]?.body).toMatchObject({
    reasonsForTherapy: ['Trabalho'],
    otherReasonsForTherapy: 'Sono',
    alreadyHadTherapy: true,
    hasTakenMedication: false,
    medicationName: '',
  });

  await page.getByTestId('ReceptionTestID-CloseButton').getByRole('button').click();
  await expectRoute(page, 'CHECKOUT_SUCCESS');
  await expect(button(page, 'Responder perguntas')).toBeHidden();
});

test('a journey is rated step by step, and what was written stays out of the events', async ({ page, service }) => {
  const openRating = () =>
    page
      .getByRole('button', { name: /Você concluiu uma jornada/ })
      .first()
      .click();
  await signIn(page, people.ana);
  await page.getByRole('button', { name: /^Notificações/ }).click();
  await service.fail({ path: RATING, method: 'GET' });
  await openRating();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /Tentar/ })
    .click();

  await button(page, 'Boa').click();
  await tick(page, 'Os conteúdos e as sessões');
  await page.getByRole('dialog').getByRole('button', { name: 'Voltar' }).click();
  await button(page, 'Ruim').click();
  await expect(button(page, 'Continuar')).toBeDisabled();
  await tick(page, 'Outro motivo');
  await tick(page, 'Sessões demais');
  await page.getByRole('textbox').fill(' Horários ruins ');
  await button(page, 'Continuar').dblclick();
  await choose(page, 'Não ficaram claras');
  await button(page, 'Continuar').click();
  await asked(page, /fazer melhor/);
  await page.getByRole('textbox').fill('Mais horários');

  await service.fail({ path: '/services/surveys/v1/journey-rating/register/*' });
  await button(page, 'Enviar').click();
  await expect(page.getByText('Não conseguimos enviar sua resposta')).toBeVisible();
  await button(page, 'Enviar').click();
  await button(page, 'Entendi').click();
  await expect(page.getByRole('dialog')).toBeHidden();

  expect((await service.requests(RATING, 'PATCH')).at(-1)?.body).toMatchObject({
    overall: 'bad',
    difficulties: ['MANY_SESSIONS', 'OTHER_REASON'],
    otherDifficulty: 'Horários ruins',
    clarity: 'NOT_CLEAR',
    improvementComment: 'Mais horários',
  });
  const events = JSON.stringify(await recorded(page));
  expect(events).toContain('at_postJourney_rating_modal');
  expect(events).not.toMatch(/Horários ruins|Mais horários/);

  await openRating();
  await asked(page, /Recebemos sua avaliação/);
});
