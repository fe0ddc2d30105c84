import { expect, type Locator, type Page } from '@playwright/test';
import { enterCpf, field, newcomer, openSignUp } from './support/onboarding';
import { people } from './support/people';
import { expectRoute, openLogin, signIn, submitLogin } from './support/signIn';
import { test } from './support/test';

const CALL_ERROR = 'Erro na requisição. Por favor, tente novamente.';
const WRONG_CREDENTIALS = 'O e-mail e/ou senha inválidos.';

const createAccount = (page: Page) => page.getByRole('button', { name: 'Criar conta' });
const topOf = async (element: Locator) => (await element.boundingBox())?.y;

test('the presentation comes once, before the first sign-up', async ({ page }) => {
  await page.goto('/');
  await createAccount(page).click();

  for (const title of ['Um espaço só seu', 'Alguém para ouvir você', 'Todo sentimento cabe aqui']) {
    await expect(page.getByRole('heading', { name: title })).toBeInViewport({ ratio: 1 });
    await page.getByTestId('next-button').click();
  }
  await expectRoute(page, 'ONBOARDING_FLOW_SCREEN');
  // The presentation counts as seen a moment after the sign-up has opened.
  await page.waitForFunction(() => localStorage.getItem('persist:welcome')?.includes('"presentationSeen":"true"'));

  await page.getByRole('button', { name: 'Voltar' }).click();
  await expect(createAccount(page)).toBeVisible();

  await page.reload();
  await createAccount(page).click();
  await expectRoute(page, 'ONBOARDING_FLOW_SCREEN');
});

test('after a sign-in, the next start passes the splash without showing the buttons', async ({ page }) => {
  await signIn(page, people.ana);

  await page.reload();
  await expect(page.getByTestId('welcome-screen')).toBeVisible();
  await expect(createAccount(page)).toBeHidden();
  await expectRoute(page, 'DASHBOARD_HOME');
});

test('a wrong password can be corrected', async ({ page }) => {
  await openLogin(page);
  await submitLogin(page, { ...people.ana, password: 'outra-senha' });
  await expect(page.getByText(WRONG_CREDENTIALS)).toBeVisible();

  await page.getByRole('textbox', { name: 'Senha', exact: true }).fill(people.ana.password);
  await page.keyboard.press('Enter');
  await expectRoute(page, 'DASHBOARD_HOME');
  await expect(page.getByText(WRONG_CREDENTIALS)).toBeHidden();
});

test('the message about a wrong password does not cover the button that leads back', async ({ page }) => {
  await openLogin(page);
  await submitLogin(page, { ...people.ana, password: 'outra-senha' });
  await expect(page.getByText(WRONG_CREDENTIALS)).toBeVisible();

  const { y = 0, height = Infinity } =
    (await page.getByRole('button', { name: 'Fechar', exact: true }).boundingBox()) ?? {};
  await expect.poll(() => topOf(page.getByTestId('toast'))).toBeGreaterThanOrEqual(y + height);
});

test('the offline banner takes room of its own, and a toast keeps clear of it', async ({ page, context }) => {
  const back = page.getByTestId('close-back-button');
  await openSignUp(page);
  const restingTop = await topOf(back);

  await context.setOffline(true);
  await enterCpf(page);
  const { height } = (await page.getByTestId('FeedbackBanner.Container').boundingBox()) ?? { height: Infinity };
  expect(await topOf(back)).toBeGreaterThanOrEqual(height);
  await expect.poll(() => topOf(page.getByTestId('toast'))).toBeGreaterThanOrEqual(height);
  await expect(page.getByRole('button', { name: 'Continuar' })).toBeInViewport({ ratio: 1 });
  expect(await page.evaluate(() => document.fonts.check('16px corvel-icon')), "the toast's glyphs").toBe(true);

  await context.setOffline(false);
  await expect.poll(() => topOf(back)).toBe(restingTop);
  await expect(field(page, 'CPF')).toHaveValue(newcomer.cpf);
});

test('a professional is sent to the other app, and has no session afterwards', async ({ page }) => {
  await openLogin(page);
  await submitLogin(page, people.professional);
  await expect(page.getByText('Esta conta é de um usuário profissional.')).toBeVisible();
  await expect(page.getByRole('link', { name: 'Baixar o LumoOffice' })).toBeVisible();

  await page.reload();
  await expect(createAccount(page)).toBeVisible();
});

test('while the server is down the password is not blamed, and the next try works', async ({ page, service }) => {
  await openLogin(page);
  await service.fail('/main/accounts/postLogin');
  await submitLogin(page, people.ana);
  await expect(page.getByText(CALL_ERROR)).toBeVisible();
  await expect(page.getByText(WRONG_CREDENTIALS)).toBeHidden();

  await submitLogin(page, people.ana);
  await expectRoute(page, 'DASHBOARD_HOME');
});
