import { expect, type Page } from '@playwright/test';
import type { ControlClient } from 'local-service/control/ControlClient';
import { holdAnswer } from './support/holdAnswer';
import { button } from './support/locators';
import { people } from './support/people';
import { steer } from './support/phone';
import { expectRoute, signIn } from './support/signIn';
import { test } from './support/test';

const BEFORE_PHONE = ['signUp', 'b2bActivation'];
const BEFORE_GENDER = [...BEFORE_PHONE, 'phone'];
const SAVE_PROFILE = { path: '/main/profile', method: 'PUT' };
const WITH_TEXT_MESSAGES = { WELCOME_FLOW_PHONE_VERIFICATION_DISABLE: false };
const FIRST_DIGIT = 'Código de ativação 1';

const field = (page: Page, name: string) => page.getByRole('textbox', { name });
const expectQuestion = (page: Page, name: RegExp) => expect(page.getByRole('heading', { name })).toBeVisible();
const savedToProfile = async (service: ControlClient) =>
  (await service.requests(SAVE_PROFILE.path, SAVE_PROFILE.method)).map(({ body }) => body);

/** Opens the app as Fábio finds it when he has closed it in the middle of his sign-up. */
async function resumeAfter(page: Page, completedFlows: string[]) {
  await signIn(page, people.fabio);
  await page.addInitScript((onboarding) => {
    const welcome = JSON.parse(localStorage.getItem('persist:welcome') ?? '{}');
    localStorage.setItem('persist:welcome', JSON.stringify({ ...welcome, onboarding }));
  }, JSON.stringify({ completedFlows }));
  await page.reload();
  await expectRoute(page, 'ONBOARDING_FLOW_SCREEN');
}

async function typeInto(page: Page, focusedField: string, text: string) {
  await expect(field(page, focusedField)).toBeFocused();
  await page.keyboard.type(text, { delay: 20 });
}

async function enterPhone(page: Page) {
  await typeInto(page, 'Número de telefone', '11987654321');
  await page.keyboard.press('Enter');
}

const typeCode = (page: Page, code: string) => typeInto(page, FIRST_DIGIT, code);

async function enterPersonalData(page: Page) {
  await page.getByRole('radio', { name: 'Prefiro não informar' }).click();
  await button(page, 'Continuar').click();
  await typeInto(page, 'Dia', '751990');
  await page.keyboard.press('Enter');
}

test('a phone is verified by text message, past a wrong code and a failed save', async ({ page, service }) => {
  await service.setRemoteConfig(WITH_TEXT_MESSAGES);
  await resumeAfter(page, BEFORE_PHONE);
  await enterPhone(page);
  await expectQuestion(page, /código/);
  await expect(page.getByText(/\+55.*98765-4321/)).toBeVisible();

  const code = await service.textMessageCode();
  await typeCode(page, code === '000000' ? '111111' : '000000');
  await expect(page.getByTestId('OneTimeCodeInput-message-text')).toBeVisible();
  await expect(button(page, 'Pular')).toBeHidden();

  await service.fail(SAVE_PROFILE);
  await typeCode(page, code);
  await expect(page.getByText(/Não conseguimos salvar/)).toBeVisible();
  await expect(button(page, 'Pular')).toBeVisible();

  await button(page, 'Continuar').dblclick();
  await expectQuestion(page, /gênero/);
  const saved = { mobilePhoneData: expect.objectContaining({ country: 'BR', idd: '+55', number: '11987654321' }) };
  expect(await savedToProfile(service)).toEqual([saved, saved]);
});

test('back leads from the code to the number and no further; after two resends the code may be skipped', async ({
  page,
  service,
}) => {
  await service.setRemoteConfig(WITH_TEXT_MESSAGES);
  await resumeAfter(page, BEFORE_PHONE);
  await enterPhone(page);
  await expect(field(page, FIRST_DIGIT)).toBeFocused();

  await page.goBack();
  await expect(field(page, 'Número de telefone')).toBeFocused();
  await page.goBack();
  await expect(field(page, 'Número de telefone')).toHaveValue(/98765-4321/);
  await button(page, 'Continuar').click();

  await button(page, 'Enviar outro código').click();
  await expect(field(page, FIRST_DIGIT)).toBeFocused();
  await expect(button(page, 'Pular')).toBeHidden();
  await button(page, 'Enviar outro código').click();
  await button(page, 'Pular').click();
  await expectQuestion(page, /gênero/);
  expect(await savedToProfile(service)).toEqual([]);
});

test('the birth date is typed and corrected as one input, and the chosen reasons open the search', async ({
  page,
  service,
}) => {
  await service.setRemoteConfig({ WELCOME_FLOW_REASONS_TEST_AB: 'choose_reasons' });
  await resumeAfter(page, BEFORE_GENDER);
  await page.getByRole('radio', { name: 'Homem trans' }).click();
  await button(page, 'Continuar').click();

  await typeInto(page, 'Dia', '29021991');
  await expect(page.getByText('Data do seu nascimento é inválida.')).toBeVisible();
  await expect(button(page, 'Continuar')).toBeDisabled();
  for (let presses = 0; presses < 5; presses++) await page.keyboard.press('Backspace');
  await typeInto(page, 'Mês', '31991');
  await page.keyboard.press('Enter');

  await page.getByLabel('Família').click();
  await page.getByLabel('Carreira').click();
  await button(page, 'Continuar').click();
  await expectRoute(page, 'SearchProfessional');
  expect(await savedToProfile(service)).toEqual([
    { displayName: 'Fábio Nogueira', gender: 'TM', birthdate: '1991-03-29T03:00:00.000Z' },
  ]);
});

test('where skipping is allowed, everything after the account can be left for later', async ({ page, service }) => {
  await service.setRemoteConfig({
    WELCOME_FLOW_SKIP_TEST_AB: 'always',
    WELCOME_FLOW_PHONE_SKIP_TEST_AB: 'always',
    WELCOME_FLOW_REASONS_TEST_AB: 'choose_reasons',
  });
  await resumeAfter(page, BEFORE_PHONE);
  await expect(page.getByRole('progressbar', { name: 'Progresso' })).toHaveAttribute('aria-valuenow', '64');

  await button(page, 'Pular').dblclick();
  await expectQuestion(page, /gênero/);
  await button(page, 'Pular').click();
  await button(page, 'Responder depois').click();
  await expectRoute(page, 'DASHBOARD_HOME');
  expect(await savedToProfile(service)).toEqual([]);
});

test('somebody whose plan offers the screening lands on it', async ({ page, service }) => {
  await service.setFacts(people.fabio, { canAnswer: true });
  await resumeAfter(page, BEFORE_PHONE);
  await enterPhone(page);
  await enterPersonalData(page);
  await expectRoute(page, 'GUIDED_JOURNEY_SURVEY');
});

test('the profile completion can be closed, asks only for what is missing, and knows when it is done', async ({
  page,
  service,
}) => {
  const openCompletion = () => steer(page, 'incomingLinks', 'deliver', 'velmori://complete-profile');
  await signIn(page, people.fabio);

  await openCompletion();
  await expectQuestion(page, /gênero/);
  await page.getByTestId('close-back-button').click();
  await expect(page.getByText(/completar seu perfil depois/)).toBeVisible();
  await expectRoute(page, 'DASHBOARD_HOME');

  await openCompletion();
  await expectQuestion(page, /gênero/);
  await page.goBack();
  await expectRoute(page, 'DASHBOARD_HOME');

  await openCompletion();
  await enterPersonalData(page);
  await enterPhone(page);
  await expect(page.getByText('Pronto, seu perfil está completo.')).toBeVisible();
  await expectRoute(page, 'DASHBOARD_HOME');
  expect(await savedToProfile(service)).toEqual([
    { displayName: 'Fábio Nogueira', gender: null, birthdate: '1990-05-07T03:00:00.000Z' },
    { phoneNumber: '+5511987654321', source: 'mobile-app' },
  ]);

  await openCompletion();
  await expect(page.getByText('Seu perfil já está completo.')).toBeVisible();
  await expectRoute(page, 'DASHBOARD_HOME');
});

test('a link to the profile completion waits for a slow profile', async ({ page }) => {
  await signIn(page, people.fabio);
  await page.goto('about:blank');
  const tellProfile = await holdAnswer(page, '/main/profile');
  await page.goto('/#/open?link=velmori://complete-profile');

  await expectRoute(page, 'modals_CompleteProfileScreen');
  await tellProfile();
  await expectQuestion(page, /gênero/);
});
