import { expect, type Locator, type Page } from '@playwright/test';
import type { ControlClient } from 'local-service/control/ControlClient';
import { FREE_CPF } from './people';
import { whileAway } from './phone';
import { expectRoute } from './signIn';

/** Somebody whom the local service does not know yet. */
export const newcomer = {
  cpf: FREE_CPF,
  name: 'Joana Ribeiro',
  email: 'joana.nova@exemplo.com.br',
  password: 'Recomeço#2026',
  phone: '11987654321',
  gender: 'Mulher cisgênero',
  birthday: { Dia: '14', Mês: '03', Ano: '1992' },
};

/** All pages of a flow stand side by side; this is the one in sight. */
export function shownPage(page: Page): Locator {
  return page.getByTestId('WelcomeOnboardingTestID-Screens').and(page.locator(':not([aria-hidden="true"])'));
}

export const field = (page: Page, name: string) => shownPage(page).getByRole('textbox', { name, exact: true });

/** Waits until the page with this question has come to rest. */
export async function expectQuestion(page: Page, question: string | RegExp): Promise<void> {
  const heading = shownPage(page).getByRole('heading', { name: question });
  await heading.click({ trial: true });
}

export async function pressNext(page: Page): Promise<void> {
  await shownPage(page).getByRole('button', { name: 'Continuar' }).click();
}

/** Types into a field of the page with this question, and goes on by the return key. */
export async function answer(page: Page, question: RegExp, label: string, text: string): Promise<void> {
  await expectQuestion(page, question);
  await field(page, label).fill(text);
  await field(page, label).press('Enter');
}

/** Opens the app for the first time and goes to the first question. */
export async function openSignUp(page: Page): Promise<void> {
  await page.goto('/');
  await page.getByRole('button', { name: 'Criar conta' }).click();
  await page.getByRole('button', { name: 'Pular' }).click();
  await expectQuestion(page, /seu CPF/);
}

export const enterCpf = (page: Page, cpf = newcomer.cpf) => answer(page, /seu CPF/, 'CPF', cpf);
export const enterName = (page: Page, name = newcomer.name) => answer(page, /se chama/, 'Nome', name);
export const enterEmail = (page: Page, email = newcomer.email) => answer(page, /seu e-mail\?/, 'E-mail', email);
export const enterPassword = (page: Page, password = newcomer.password) => answer(page, /senha/, 'Senha', password);

/** From the welcome home to the question about a company's code. */
export async function createAccount(page: Page): Promise<void> {
  await openSignUp(page);
  await enterCpf(page);
  await enterName(page);
  await enterEmail(page);
  await enterPassword(page);
  await expectQuestion(page, /código de benefício/);
}

export async function enterCompanyCode(page: Page, code: string): Promise<void> {
  await expectQuestion(page, /código de benefício/);
  await shownPage(page).getByRole('radio', { name: 'Sim' }).click();
  await answer(page, /código de benefício/, 'Código da empresa', code);
}

export async function declineCompanyCode(page: Page): Promise<void> {
  await expectQuestion(page, /código de benefício/);
  await shownPage(page).getByRole('radio', { name: 'Não', exact: true }).click();
  await pressNext(page);
}

/** The last pages of every sign-up: phone, gender and birthday. */
export async function answerPersonalQuestions(page: Page): Promise<void> {
  await answer(page, /seu celular/, 'Número de telefone', newcomer.phone);
  await expectQuestion(page, /gênero/);
  await shownPage(page).getByRole('radio', { name: newcomer.gender }).click();
  await pressNext(page);
  await expectQuestion(page, /nasceu/);
  for (const [part, digits] of Object.entries(newcomer.birthday)) await field(page, part).fill(digits);
  await pressNext(page);
}

/** From the phone number to the home tab. */
export async function finishOnboarding(page: Page): Promise<void> {
  await answerPersonalQuestions(page);
  await expectRoute(page, 'DASHBOARD_HOME');
  await expect(page.getByTestId('WelcomeOnboardingTestID-NavBar')).toBeHidden();
}

/** Opens the link of the confirmation mail in another window, and comes back to the app. */
export async function confirmEmail(page: Page, service: ControlClient): Promise<void> {
  const link = await service.mailedLink();
  await whileAway(page, async () => {
    const mail = await page.context().newPage();
    await mail.goto(link);
    await expect(mail.getByText('Você já pode voltar ao aplicativo.')).toBeVisible();
    await mail.close();
  });
}

/** The request to verify its e-mail covers a new account's home, once in a run. */
export async function closeEmailPrompt(page: Page): Promise<void> {
  const prompt = page.getByRole('dialog', { name: 'Confirme seu e-mail' });
  await prompt.getByRole('button', { name: 'Fechar' }).click();
  await expect(prompt).toBeHidden();
}
