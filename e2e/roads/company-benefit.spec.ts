import { expect } from '@playwright/test';
import { expectCall } from '../support/call';
import { payForBooking } from '../support/checkout';
import { clockOf } from '../support/clock';
import { answerForm } from '../support/forms';
import { button, press, secondOf } from '../support/locators';
import {
  answer,
  confirmEmail,
  createAccount,
  enterCompanyCode,
  expectQuestion,
  finishOnboarding,
} from '../support/onboarding';
import { companyCodes } from '../support/people';
import { expectRoute } from '../support/signIn';
import { test } from '../support/test';

test("a newcomer activates her company's benefit, begins a journey, and has a session paid", async ({
  page,
  service,
}) => {
  test.slow();
  const journeyOnHome = button(page, 'Sua jornada de bem-estar');
  const goBack = () => button(page, 'Voltar').last().click();
  const passTimeUntil = clockOf(page, service);
  await passTimeUntil(1, 9);

  await test.step("signs up with the company's code", async () => {
    await createAccount(page);
    await enterCompanyCode(page, companyCodes.asksEmailWithTerms);
    await expectQuestion(page, /e-mail da empresa/);
  });

  await test.step('reads the terms, and activates the benefit by her address at work', async () => {
    await page.getByRole('link', { name: /termos do benefício/ }).click();
    const terms = page.getByRole('dialog', { name: 'Ipê Engenharia' });
    await expect(terms).toContainText('O que a empresa vê');
    await terms.getByRole('button', { name: 'Fechar' }).click();
    await answer(page, /e-mail da empresa/, 'Seu e-mail da empresa', 'joana.ribeiro@exemplo.com.br');
    await finishOnboarding(page);
    await expect(page.getByRole('dialog', { name: 'Confirme seu e-mail' })).toBeVisible();
    await confirmEmail(page, service);
  });

  await test.step('answers the questionnaire', async () => {
    await press(page, 'Uma jornada só sua');
    await press(page, /medir agora/i);
    await answerForm(page, -1);
    await expect(page.getByText('Omvi Médio')).toBeVisible();
  });

  await test.step('begins the journey, which the home then offers', async () => {
    await press(page, /iniciar minha jornada/i);
    await expect(page.getByRole('img', { name: '0% da jornada concluída' })).toBeVisible();
    await goBack();
    await expect(journeyOnHome).toContainText('O primeiro passo espera por você.');
    await journeyOnHome.click();
  });

  await test.step('listens to its first content', async () => {
    await press(page, 'Exaustão');
    await press(page, 'Meditar agora');
    await press(page, /Abrir o player/);
    const slider = page.getByRole('slider');
    await expect.poll(() => secondOf(page)).toBeGreaterThan(0);
    const { width = 0, height = 0 } = (await slider.boundingBox()) ?? {};
    await slider.click({ position: { x: width * 0.9, y: height / 2 } });
    const reports = async () => (await service.requests('/main/content/33/completion')).map(({ body }) => body);
    await expect.poll(reports).toContainEqual({ percentage: 100 });
    await press(page, 'Minimizar o player');
    await goBack();
  });

  await test.step('sees the same progress in the journey and on the home', async () => {
    await expect(page.getByRole('img', { name: '5% da jornada concluída' })).toBeVisible();
    await goBack();
    await expect(journeyOnHome).toContainText('Você já percorreu 5% do caminho.');
  });

  await test.step('books a session from the journey, and the plan pays it', async () => {
    await journeyOnHome.click();
    await page.getByRole('tab', { name: 'Sessões' }).click();
    await press(page, 'Agendar sessão');
    await expectRoute(page, 'SearchProfessional');
    const helena = page.getByTestId('SearchResultScreen-ProfessionalCard').filter({ hasText: 'Helena Martins' });
    await expect(helena).toContainText('Incluso no plano');
    await helena.getByRole('button', { name: 'Escolher 11:00' }).click();
    await expect(page.getByTestId('PriceLine-total')).toContainText('Incluso no plano');
    await payForBooking(page);
    await press(page, 'Fechar');
    await expect(button(page, /^Sessão com Helena Martins .* às 11:00/)).toBeVisible();
    expect(await service.requests('/processor/*')).toEqual([]);
  });

  await test.step('enters the session from the journey', async () => {
    await passTimeUntil(1, 10, 55);
    await goBack();
    await page.getByRole('tab', { name: 'Início' }).click();
    await journeyOnHome.click();
    await page.getByRole('tab', { name: 'Sessões' }).click();
    await press(page, 'Entrar na sessão');
    await expectCall(page);
  });
});
