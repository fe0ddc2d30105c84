import { expect, type Page } from '@playwright/test';
import { button, field } from './support/locators';
import { newcomer } from './support/onboarding';
import { companyCodes, people } from './support/people';
import { pendingReminders, steer } from './support/phone';
import { expectRoute, greeting, signIn, submitLogin } from './support/signIn';
import { recorded, test } from './support/test';

const openProfile = (page: Page) => page.getByRole('tab', { name: 'Perfil' }).click();

/** No button leads somebody who is signed out to the tabs. */
async function visit(page: Page) {
  await page.goto('/');
  await expect(button(page, 'Já tenho conta')).toBeVisible();
  await steer(page, 'navigation', 'navigate', 'mainNav', undefined, true);
  await expectRoute(page, 'DASHBOARD_HOME');
}

test('a visitor who opens the profile signs in at the gate', async ({ page }) => {
  await visit(page);
  await openProfile(page);
  await button(page, 'Entrar').click();
  await submitLogin(page, { ...people.ana, password: 'outra-senha' });
  await expect(page.getByText('O e-mail e/ou senha inválidos.')).toBeVisible();
  await submitLogin(page, people.ana);
  await expectRoute(page, 'DASHBOARD_HOME');
  await openProfile(page);
  await expect(page.getByRole('heading', { name: 'Olá, Ana' })).toBeVisible();
});

test("a company's invitation gives a new account the company's plan, and asks to verify the e-mail", async ({
  page,
  service,
}) => {
  await visit(page);
  await steer(page, 'navigation', 'navigate', 'AUTH_GATE_STACK', {
    type: 'company',
    referralCode: companyCodes.noQuestions,
  });
  await expect(page.getByRole('heading', { name: /Aurora Alimentos/ })).toBeVisible();
  await button(page, 'Criar conta').click();
  await field(page, 'Nome').fill(newcomer.name);
  await field(page, 'E-mail').fill(newcomer.email);
  await field(page, 'Senha').fill(newcomer.password);
  await page.getByRole('switch').click();
  await button(page, 'CRIAR CONTA').click();
  await expectRoute(page, 'DASHBOARD_HOME');

  await button(page, 'Reenviar e-mail').click();
  await expect.poll(() => service.requests('/main/accounts/sendEmailToVerifyAccount')).toHaveLength(1);
  expect((await service.requests('/main/subscriptions/corporate', 'POST')).at(-1)).toMatchObject({
    body: { signUpCode: companyCodes.noQuestions },
  });
});

test('each row of the profile menu opens its screen', async ({ page }) => {
  const place = () => steer(page, 'navigation', 'current').then((current) => JSON.stringify(current));
  await signIn(page, people.fabio);
  for (const [row, route] of [
    ['Atualize seus dados cadastrais', 'modals_CompleteProfileScreen'],
    ['Minhas Sessões', 'myProfileNav'],
    ['Meus benefícios', 'MyBenefits::main'],
    ['Meus Planos', 'myProfileNav'],
    ['Conversar com Orlin', 'ORLIN_ROOT'],
    ['Meu Diário', 'MOODTRACKER_DIARY_SCREEN'],
    ['Meus Favoritos', 'bookmark-page'],
    ['Avaliação de bem-estar no trabalho', 'omvi_main'],
    ['Ajuda', 'ORLIN_ROOT'],
    ['HelpDesk', 'helpdesk-info'],
  ] as const) {
    await openProfile(page);
    await button(page, row).click();
    await expect.poll(place).toContain(`"root":"${route}"`);
    await steer(page, 'navigation', 'navigate', 'DASHBOARD_HOME');
    await expectRoute(page, 'DASHBOARD_HOME');
  }
});

test('a new password is set on the web page that the account screen opens', async ({ page }) => {
  const password = 'Recomeço#2026';
  await signIn(page, people.ana);
  await openProfile(page);
  await button(page, 'Minha Conta').click();
  await button(page, 'Alterar senha').click();
  const site = page.locator('iframe[src*="reset-password"]').contentFrame();
  await site.getByLabel('Nova senha').fill(password);
  await site.getByRole('button', { name: 'Salvar senha' }).click();
  await expect(site.getByRole('heading', { name: 'Senha alterada' })).toBeVisible();
});

test("somebody who updates from the older version keeps their sign-in, their profile and the diary's reminder", async ({
  page,
}) => {
  await signIn(page, people.ana);
  const TOKEN_KEY = 'velmori.secret.user-profile-token';
  const profileToken = await page.evaluate((key) => localStorage.getItem(key), TOKEN_KEY);
  const reminder = {
    notification: { title: 'Diário', userInfo: { deeplink: 'velmori://moodtracker', schedulerId: 'moodtracker' } },
    id: 12,
    notificationIds: [13],
    date: '__QV_SERIALIZED_DATE__2026-01-05T22:00:00.000Z',
    schedulerId: 'moodtracker',
    repetition: 'day',
  };
  const olderRecords = {
    VELMORI_JWT_2: JSON.stringify({ userId: 7, email: people.ana.email, firstName: 'Ana' }),
    'user-profile-token': profileToken ?? '',
    ScheduledNotifications: JSON.stringify({ moodtracker: [reminder] }),
  };
  // Runs after the reload, when the app can no longer write over it. The identity provider's user stays.
  await page.addInitScript((records) => {
    for (const key of Object.keys(localStorage)) if (!key.startsWith('firebase:')) localStorage.removeItem(key);
    for (const [key, text] of Object.entries(records)) localStorage.setItem(key, text);
  }, olderRecords);
  await page.reload();

  await expectRoute(page, 'DASHBOARD_HOME');
  await expect(greeting(page, 'Ana')).toBeVisible();
  await expect.poll(() => pendingReminders(page)).toMatchObject([{ id: 13, repeatType: 'day' }]);
  expect(await page.evaluate((key) => localStorage.getItem(key), TOKEN_KEY)).toBe(profileToken);
});

test("an invitation to friends is copied and shared with the user's own code", async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await signIn(page, people.ana);
  await openProfile(page);
  await button(page, 'Convidar Amigos').click();
  await button(page, 'Copiar o código ANA1').click();
  await expect(page.getByText('Copiado!')).toBeVisible();
  await button(page, 'Compartilhar agora').click();
  expect(JSON.stringify(await recorded(page, 'share'))).toContain('/auth/signup/user/ANA1?utm_source=user');
});

test('a deleted account leaves nothing on the phone, and cannot sign in again', async ({ page, service }) => {
  await signIn(page, people.bruno);
  await openProfile(page);
  await button(page, 'Minha Conta').click();
  await button(page, 'Excluir conta').click();
  await button(page, 'Excluir minha conta').click();

  async function confirmWith(password: string, answer: string) {
    await field(page, 'Senha').fill(password);
    await button(page, 'Excluir para sempre').click();
    await expect(page.getByText(answer)).toBeVisible();
  }
  await confirmWith('', 'Por favor, informe sua senha.');
  await confirmWith('outra-senha', 'A senha informada é inválida.');
  await service.fail({ path: '/main/profile', method: 'DELETE' });
  await confirmWith(people.bruno.password, 'Algo deu errado');
  await confirmWith(people.bruno.password, 'Sua conta foi excluída');
  const leftOver = await page.evaluate(() => JSON.stringify(localStorage));
  expect(leftOver).not.toMatch(/\bbruno\b/i);

  await button(page, 'Já tenho conta').click();
  await submitLogin(page, people.bruno);
  await expect(page.getByText('O e-mail e/ou senha inválidos.')).toBeVisible();
});

test("the support login replaces the user who is signed in, and can unlink another user's phone", async ({ page }) => {
  const { email: e, password: p } = people.support;
  const openAs = (u: string) =>
    steer(page, 'incomingLinks', 'deliver', `velmori://admin-login?${new URLSearchParams({ e, p, u })}`);
  await signIn(page, people.bruno);
  await openAs('ana');
  await expect(page.getByText(`E-mail: ${people.ana.email}`)).toBeVisible();

  await button(page, 'Desvincular celular').click();
  await button(page, 'Confirmar').click();
  await expect(page.getByText('Ação concluída')).toBeVisible();

  // Links still open after the sign-out that came in between.
  await openAs('profissional');
  await expect(page.getByText(/é de profissional/)).toBeVisible();
});
