import { expect } from '@playwright/test';
import { TEST_CARDS } from 'local-service/data/cards';
import { expectCall, hangUp } from '../support/call';
import { addCard, CHARGE } from '../support/checkout';
import { clockOf } from '../support/clock';
import { button, field, press, tick } from '../support/locators';
import { confirmEmail, createAccount, declineCompanyCode, finishOnboarding } from '../support/onboarding';
import { people } from '../support/people';
import { expectRoute, submitLogin } from '../support/signIn';
import { test } from '../support/test';

test('a newcomer finds a psychologist, pays, meets her, and books again', async ({ page, service }) => {
  test.slow();
  // On a busy machine a button of an alert that still grows would move away between a click's two halves.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  const passTimeUntil = clockOf(page, service);
  const cards = page.getByTestId('SearchResultScreen-ProfessionalCard');
  const helena = cards.filter({ hasText: 'Helena Martins' });
  const question = (name: RegExp) => expect(page.getByRole('heading', { name })).toBeInViewport({ ratio: 1 });
  const choose = (name: string) => page.getByRole('radio', { name, exact: true }).click();
  await passTimeUntil(1, 9);

  await test.step('signs up', async () => {
    await createAccount(page);
    await declineCompanyCode(page);
    await finishOnboarding(page);
  });

  await test.step('confirms the e-mail address, and is no longer asked to', async () => {
    const prompt = page.getByRole('dialog', { name: 'Confirme seu e-mail' });
    await expect(prompt).toBeVisible();
    await confirmEmail(page, service);
    await expect(prompt).toBeHidden();
  });

  await test.step('searches, and filters by what troubles her', async () => {
    await press(page, 'Encontre quem cuida de você');
    await expect(cards.filter({ hasText: 'Rafael Albuquerque' })).toBeVisible();
    await press(page, 'Filtros');
    await press(page, 'Motivo da busca');
    await tick(page, 'Ansiedade');
    await press(page, /^Ver resultados/);
    await expect(cards.filter({ hasText: 'Rafael Albuquerque' })).toBeHidden();
  });

  await test.step('reads a profile and takes a time', async () => {
    await expect(helena.getByRole('button', { name: 'Escolher 11:00' })).toBeVisible();
    await helena.getByText('Helena Martins').click();
    await expectRoute(page, 'professionalDetails');
    await press(page, 'Escolher 11:00');
    await expect(page.getByTestId('PriceLine-total')).toHaveText(/R\$\s140,00/);
  });

  await test.step('gives a card and her address, and pays', async () => {
    await addCard(page, TEST_CARDS.visa);
    await press(page, 'Confirmar agendamento');
    await field(page, 'CEP').fill('01310100');
    await expect(field(page, 'Rua')).toHaveValue('Avenida Paulista');
    await field(page, 'Nº').fill('900');
    await press(page, 'Salvar e confirmar');
    await expect(page.getByText('Seu pagamento foi confirmado.')).toBeVisible();
  });

  await test.step("answers the reception's questions", async () => {
    await press(page, 'Responder perguntas');
    await tick(page, 'Trabalho');
    await press(page, 'Continuar');
    await question(/fez terapia/);
    await choose('Não');
    await question(/algum remédio/);
    await choose('Não');
    await question(/mais difícil/);
    await press(page, 'Enviar');
    await expectRoute(page, 'RECEPTION_SUCCESS');
    await page.getByTestId('ReceptionTestID-CloseButton').getByRole('button').click();
    await expectRoute(page, 'CHECKOUT_SUCCESS');
  });

  await test.step('finds the session among hers and on the home, and its time gone from the search', async () => {
    await page.getByTestId('CheckoutSuccessScreen').getByRole('button', { name: 'Fechar' }).click();
    await expect(button(page, /^Sessão com Helena Martins .* às 11:00/)).toBeVisible();
    await press(page, 'Voltar');
    await expect(helena.getByRole('button', { name: 'Escolher 12:00' })).toBeVisible();
    await expect(helena.getByRole('button', { name: 'Escolher 11:00' })).toBeHidden();
    await page.getByRole('tab', { name: 'Início' }).click();
    await expect(button(page, 'Sua próxima sessão')).toContainText('11:00 · Helena Martins');
  });

  await test.step('has the session', async () => {
    await passTimeUntil(1, 10, 55);
    await press(page, 'Atalho: Sessões');
    await press(page, 'Entrar na sessão');
    await press(page, 'Ir para a sessão');
    await expectCall(page);
    await passTimeUntil(1, 11, 51);
    await hangUp(page);
  });

  await test.step('rates it', async () => {
    await press(page, 'Adorei');
    await choose('Senti acolhimento');
    await press(page, 'Continuar');
    await expect(page.getByText('Vamos marcar a próxima, Joana?')).toBeVisible();
    // Beneath it all, the home no longer offers the session.
    await expect(page.getByText('Encontre quem cuida de você')).toBeAttached();
  });

  await test.step('books again, with the card and the address that she has given', async () => {
    await press(page, 'Agendar próxima sessão');
    await expectRoute(page, 'professionalDetails');
    await press(page, 'Próximo dia');
    await press(page, 'Escolher 10:00');
    await expect(button(page, 'Forma de pagamento: Cartão final 4242')).toBeVisible();
    await press(page, 'Confirmar agendamento');
    await expect(page.getByText('Seu pagamento foi confirmado.')).toBeVisible();
    await press(page, 'Fechar');
    await expect(button(page, /^Sessão com Helena Martins .* às 10:00/)).toBeVisible();
    expect(await service.requests(CHARGE)).toHaveLength(2);
  });
});

test('a profile that was shared with a visitor waits for the sign-in, and is booked', async ({ page, service }) => {
  await clockOf(page, service)(1, 9);
  await page.goto('/#/open?link=velmori://professional/rafael-albuquerque');
  await press(page, 'Já tenho conta');
  await submitLogin(page, people.ana);
  await expectRoute(page, 'professionalDetails');
  await press(page, 'Escolher 12:00');
  await press(page, 'Confirmar agendamento');
  await expect(page.getByText('Seu pagamento foi confirmado.')).toBeVisible();
});
