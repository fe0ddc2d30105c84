import { expect, type Page } from '@playwright/test';
import { button, field } from '../support/locators';
import { enterCpf, openSignUp } from '../support/onboarding';
import { people } from '../support/people';
import { expectRoute, greeting, openLogin, signOut, submitLogin } from '../support/signIn';
import { test } from '../support/test';

const { ana } = people;
const AFTER_RESET = { email: ana.email, password: 'Lembrança#2026' };
const AFTER_RECOVERY = { email: 'ana.nova@exemplo.com.br', password: 'Recomeço#2026' };

async function expectRefusal(page: Page, credentials: { email: string; password: string }) {
  await submitLogin(page, credentials);
  await expect(page.getByText('O e-mail e/ou senha inválidos.')).toBeVisible();
}

test('a forgotten password is replaced, a lost account recovered, and at last deleted', async ({ page, service }) => {
  test.slow();

  await test.step('forgets the password, and sets another through the link of the web site', async () => {
    await openLogin(page);
    await expectRefusal(page, { ...ana, password: 'qual-era-mesmo' });
    const opened = page.context().waitForEvent('page');
    await page.getByRole('link', { name: 'Esqueceu a Senha?' }).click();
    const site = await opened;
    await site.getByLabel('E-mail').fill(ana.email);
    await site.getByRole('button', { name: 'Receber link' }).click();
    await site.getByRole('link', { name: 'Criar nova senha' }).click();
    await site.getByLabel('Nova senha').fill(AFTER_RESET.password);
    await site.getByRole('button', { name: 'Salvar senha' }).click();
    await expect(site.getByRole('heading', { name: 'Senha alterada' })).toBeVisible();
    await site.close();

    await submitLogin(page, AFTER_RESET);
    await expect(greeting(page, ana.firstName)).toBeVisible();
    await signOut(page);
  });

  await test.step('loses the e-mail address too, and gets the account back by CPF and phone', async () => {
    await openSignUp(page);
    await enterCpf(page, ana.cpf);
    await button(page, 'Recuperar minha conta').click();
    await field(page, 'E-mail atual da conta').fill(ana.email);
    await field(page, 'Celular da conta').fill(ana.phoneNumber.replace('+55', ''));
    await field(page, 'Data de nascimento').fill(ana.birthday);
    await field(page, 'Novo e-mail').fill(AFTER_RECOVERY.email);
    await button(page, 'Continuar').click();

    await expect(page.getByTestId('OneTimeCodeInput-input-0-input')).toBeFocused();
    await page.keyboard.type(await service.textMessageCode());
    await field(page, 'Nova senha').fill(AFTER_RECOVERY.password);
    await field(page, 'Repita a nova senha').fill(AFTER_RECOVERY.password);
    await button(page, 'Recuperar conta').click();
    await button(page, 'Ir para o início').click();
    await expect(greeting(page, ana.firstName)).toBeVisible();
    await signOut(page);
  });

  await test.step('signs in with the new address, and no longer with the former', async () => {
    await button(page, 'Já tenho conta').click();
    await expectRefusal(page, AFTER_RESET);
    await submitLogin(page, AFTER_RECOVERY);
    await expectRoute(page, 'DASHBOARD_HOME');
  });

  await test.step('deletes the account, which cannot sign in again', async () => {
    await page.getByRole('tab', { name: 'Perfil' }).click();
    await button(page, 'Minha Conta').click();
    await expect(page.getByTestId('email')).toContainText(AFTER_RECOVERY.email);
    await button(page, 'Excluir conta').click();
    await button(page, 'Excluir minha conta').click();
    await field(page, 'Senha').fill(AFTER_RECOVERY.password);
    await button(page, 'Excluir para sempre').click();
    await expect(page.getByText('Sua conta foi excluída')).toBeVisible();

    await button(page, 'Já tenho conta').click();
    await expectRefusal(page, AFTER_RECOVERY);
  });
});
