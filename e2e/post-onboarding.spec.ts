import { expect, type Page } from '@playwright/test';
import { button } from './support/locators';
import { openLink } from './support/openLink';
import { companyCodes, people } from './support/people';
import { expectRoute, greeting, openLogin, signIn, signOut, submitLogin } from './support/signIn';
import { test } from './support/test';

const SURVEY = '/services/surveys/post-onboarding';
const COMPANY_PLANS = '/main/subscriptions/corporate';

const card = (page: Page, name: string) => page.getByRole('radio', { name: new RegExp(`^${name}`) });
const expectStep = (page: Page, name: string | RegExp) => expect(page.getByRole('heading', { name })).toBeVisible();

async function signInToFlow(page: Page, person: typeof people.paula) {
  await openLogin(page);
  await submitLogin(page, person);
  await expectRoute(page, 'POST_ONBOARDING_FORM');
}

async function send(page: Page, field: string, value: string) {
  await page.getByRole('textbox', { name: field }).fill(value);
  await button(page, 'Continuar').click();
}

test('without a code: a goal, back and forth, and a first step that opens', async ({ page, service }) => {
  await signInToFlow(page, people.paula);
  await button(page, 'Começar').click();
  await card(page, 'Não tenho').click();
  await button(page, 'Continuar').click();
  await expectStep(page, 'Sua conta está pronta');
  await button(page, 'Continuar').click();

  await service.fail(`${SURVEY}/answer`);
  await card(page, 'Trabalho').click();
  await expect(page.getByText('Algo não saiu como esperado')).toBeVisible();
  await card(page, 'Relações').click();
  await expectStep(page, 'Por onde você quer começar?');
  await button(page, 'Voltar').click();
  await expect(card(page, 'Relações')).toBeChecked();
  await card(page, 'Emoções').click();
  await card(page, 'Fazer um teste').click();

  await expectRoute(page, 'POST_ONBOARDING_SOCIAL_PROOF');
  await expect(page.getByRole('button', { name: /Como anda a sua ansiedade/ })).toBeVisible();
  expect((await service.requests(`${SURVEY}/answer`)).at(-1)?.body).toEqual({
    postOnboardingGoalKey: 'EMOTIONAL_WELLBEING',
    postOnboardingReasonToStartKey: 'ANSWER_TESTS',
    source: 'mobile-app',
  });
});

test('a code is sent once, also when the reload fails, and leads by CPF and terms to the triage', async ({
  page,
  service,
}) => {
  await signInToFlow(page, people.paula);
  await button(page, 'Começar').click();
  await card(page, 'Tenho um código').click();
  await button(page, 'Continuar').click();
  await service.fail(`${SURVEY}/should-display`);
  await send(page, 'Código de ativação', companyCodes.screeningWithCpfAndTerms);
  await expect(page.getByText('Não conseguimos carregar seus dados')).toBeVisible();
  await page.getByRole('textbox', { name: 'Código de ativação' }).press('Enter');

  await send(page, 'CPF', '52998224725');
  await button(page, 'Aceitar e continuar').click();
  await expectStep(page, 'Conte como você está');
  await expect(button(page, 'Agora não')).toBeHidden();
  await button(page, 'Responder triagem').click();
  await expectRoute(page, 'SurveysMain');

  expect((await service.requests(`${COMPANY_PLANS}*`, 'POST')).map(({ body }) => body)).toEqual([
    { signUpCode: 'CUIDADO30' },
    { partnerId: '529.982.247-25' },
    { acceptTerms: true, alreadyActivatedSubscription: false },
  ]);
});

test('a benefit is activated, and the next person gets a flow of their own', async ({ page, service }) => {
  await signInToFlow(page, people.carla);
  await button(page, 'Começar').click();
  await send(page, 'E-mail da empresa', 'carla@outra.com');
  await expect(page.getByText('Não encontramos este e-mail na sua empresa.')).toBeVisible();
  await expect(button(page, 'Fechar')).toBeHidden();
  await send(page, 'E-mail da empresa', people.carla.email);
  await expectStep(page, 'Seu benefício está pronto');
  await button(page, 'Fechar').click();
  await expect(greeting(page, 'Carla')).toBeVisible();
  await expect(page.getByText('Ative o benefício da sua empresa')).toBeHidden();

  await signOut(page);
  await button(page, 'Já tenho conta').click();
  await submitLogin(page, people.diego);
  await expectStep(page, 'Termos do seu benefício');
  await expect(button(page, 'Fechar')).toBeHidden();

  await page.setViewportSize({ width: 390, height: 660 });
  await expect(button(page, 'Aceitar')).toBeDisabled();
  await page.getByText('Termos de demonstração').scrollIntoViewIfNeeded();

  // Terms that cannot be accepted must not lock anybody in.
  await service.fail({ path: `${COMPANY_PLANS}/*`, method: 'POST' });
  await button(page, 'Aceitar').click();
  await expect(page.getByTestId('PostOnboardingTestID-FormScreen-drop-out-button')).toBeVisible();
  await button(page, 'Aceitar').click();
  await expectRoute(page, 'DASHBOARD_HOME');
});

test('a form opened by a link loads by itself, and has goals of its own when none come', async ({ page, service }) => {
  await service.fail({ path: `${SURVEY}/*`, times: 'always' });
  await signIn(page, people.ana);
  await openLink(page, 'post-onboarding/form?openIn=goals');
  await expect(page.getByText('Não conseguimos carregar seus dados')).toBeVisible();

  await service.clearFaults();
  await service.fail(`${SURVEY}/goals`);
  await page.getByRole('button', { name: /Tentar/i }).click();
  await expect(card(page, 'Vida profissional')).toBeVisible();
  await button(page, 'Voltar').click();
  await expectRoute(page, 'DASHBOARD_HOME');
});

test('a due check-up takes the place of the choices', async ({ page, service }) => {
  await service.setFacts(people.paula, { shouldDisplayPopulationMapping: true });
  await signInToFlow(page, people.paula);
  await button(page, 'Começar').click();
  await card(page, 'Tenho um código').click();
  await button(page, 'Continuar').click();
  await button(page, 'Ativar depois').click();
  await expect(button(page, 'Agora não')).toBeVisible();
  await button(page, 'Responder avaliação').click();
  await expectRoute(page, 'POPULATION_MAPPING_SURVEY');
});
