import { expect } from '@playwright/test';
import { answerAlert, button, field, tick } from './support/locators';
import { openLink } from './support/openLink';
import { companyCodes, people } from './support/people';
import { expectRoute, signIn } from './support/signIn';
import { recorded, test } from './support/test';

test.beforeEach(({ page }) => page.emulateMedia({ reducedMotion: 'reduce' }));

test('a company plan is added by its code, activated, agreed to and cancelled', async ({ page, service }) => {
  await signIn(page, people.ana);
  await openLink(page, 'benefits', 'MyBenefits::main');
  await button(page, 'Tenho um código').click();
  await field(page, 'Inserir Código do Plano').fill('ERRADO');
  await button(page, 'Próximo').click();
  await expect(page.getByText('Não encontramos este código.')).toBeVisible();
  await field(page, 'Inserir Código do Plano').fill(companyCodes.asksEmailWithTerms);
  await button(page, 'Próximo').click();

  await field(page, 'Insira seu código de ativação').fill('ana@outra.com');
  await button(page, 'Ativar').click();
  await expect(page.getByText('Não encontramos este e-mail na sua empresa.')).toBeVisible();
  await field(page, 'Insira seu código de ativação').fill(people.ana.email);
  await button(page, 'Ativar').click();

  await tick(page, 'Ler e aceitar os termos de uso');
  await page.getByTestId('ActionAlert-primary').click();
  await service.fail('/main/subscriptions/corporate/*', 422, { messageI18n: 'Tente em instantes.' });
  await button(page, 'Ativar').click();
  await expect(page.getByText('Tente em instantes.')).toBeVisible();
  await button(page, 'Ativar').click();
  await expect(page.getByText('IPÊ ENGENHARIA ATIVADO')).toBeVisible();
  await button(page, 'Pronto').click();

  await button(page, 'Cancelar Plano').click();
  await page.getByTestId('ActionAlert-primary').click();
  await expect(page.getByTestId('CorporateCard')).toHaveCount(0);
});

test('a membership is cancelled and reactivated, also when its price cannot be loaded', async ({ page, service }) => {
  await signIn(page, people.marcos);
  await service.fail('/main/subscriptions/products');
  await openLink(page, 'subscriptions', 'mySubscriptions');
  const membership = page.getByTestId('PremiumCard');
  await membership.getByRole('button', { name: 'Cancelar' }).click();
  await answerAlert(page, 'Sim');
  await expect(membership.getByText(/^O plano expira em/)).toBeVisible();
  await button(page, 'Reativar').click();
  await answerAlert(page, 'Sim');
  await expect(membership.getByText(/^Renova em/)).toBeVisible();
});

test('a dependent is invited, and the same address is not invited twice', async ({ page, service }) => {
  async function invite() {
    await field(page, 'Nome completo').fill("João D'Ávila");
    await field(page, 'E-mail').fill('joao@exemplo.com.br');
    await field(page, 'Celular').fill('21987654321');
    await button(page, 'Enviar convite').click();
  }

  await signIn(page, people.bruno);
  await page.getByRole('tab', { name: 'Perfil' }).click();
  await page.getByRole('button', { name: /dependente/i }).click();
  await button(page, 'Enviar convite').click();
  await expect(page.getByText('Informe o nome')).toBeVisible();
  await invite();
  await expectRoute(page, 'DEPENDENT_SUCCESS');
  expect(await service.requests('/services/customer/v2/*', 'POST')).toMatchObject([
    { body: { planId: 'horizonte', cellphone: '+55 21 98765-4321', relationship: 'PARTNER', source: 'mobile-app' } },
  ]);

  await button(page, 'Convidar outra pessoa').click();
  await expect(field(page, 'Nome completo')).toHaveValue('');
  const plansAsked = async () => (await service.requests('/main/subscriptions', 'GET')).length;
  const askedBefore = await plansAsked();
  await invite();
  await expect(page.getByText('Este e-mail já recebeu um convite.')).toBeVisible();
  // The plan may have ended since, so after a refusal the app loads the plans again.
  await expect.poll(plansAsked).toBeGreaterThan(askedBefore);
});

test('records are shared from a session, and a withdrawal that fails is not shown as done', async ({
  page,
  service,
}) => {
  const diary = page.getByRole('checkbox', { name: 'Diário de emoções' });
  const back = page.getByTestId('DataSharing').getByRole('button', { name: 'Voltar' });
  await signIn(page, people.ana);
  await openLink(page, 'my-profile/my-sessions', 'mySessions_next');
  await page.getByRole('tab', { name: 'Histórico' }).click();
  await button(page, /acessos/i).click();
  await diary.click();
  await back.click();
  await expect(page.getByTestId('DataSharing')).toBeHidden();

  await button(page, /acessos/i).click();
  await expect(diary).toBeChecked();
  await service.fail({ path: '/main/profile/sharedPermission/*', method: 'PUT' });
  await page.getByRole('switch', { name: 'Compartilhar meus registros' }).click();
  await back.click();
  await expect(page.getByText('Sua mudança não foi salva')).toBeVisible();
  await button(page, /tentar/i).click();
  await expect(diary).toBeChecked();
  await page.getByRole('link', { name: 'Entenda como funciona' }).click();
  await expectRoute(page, 'EMBEDDED_PAGE');
});

test('the help desk keeps the newest report on the clipboard', async ({ page }) => {
  await signIn(page, people.gabriela);
  await openLink(page, 'helpdesk', 'helpdesk-info');
  await expect
    .poll(async () => (await recorded(page, 'clipboard')).at(-1)?.args[0])
    .toMatch(/User ID: gabriela[\s\S]*-> semanal[\s\S]*Profile Token: yes[\s\S]*Operadora: —/);
});
