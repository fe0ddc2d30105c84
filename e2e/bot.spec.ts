import { expect, type Page } from '@playwright/test';
import { answerForm } from './support/forms';
import { press } from './support/locators';
import { openLink } from './support/openLink';
import { people } from './support/people';
import { expectRoute, signIn } from './support/signIn';
import { test } from './support/test';

async function type(page: Page, text: string) {
  await page.getByRole('textbox', { name: 'Sua resposta' }).fill(text);
  await press(page, 'Enviar resposta');
}

test('the bot goes on by itself, past a refused answer and a restart, and leads home', async ({ page, service }) => {
  await signIn(page, people.ana);
  await openLink(page, 'main/pellix', 'concierge');
  await service.fail('/context-flow/main/reply');
  await press(page, 'Uma dica para hoje');
  await expect(page.getByText('A conversa foi interrompida.')).toBeVisible();
  await expect(page.getByTestId('user-balloon')).toHaveCount(0);

  await press(page, 'Uma dica para hoje');
  await press(page, '4');
  await expect(page.getByRole('button', { name: 'Ligar notificações' })).toBeVisible();

  await page.reload();
  await expectRoute(page, 'DASHBOARD_HOME');
  await openLink(page, 'main/pellix', 'concierge');
  await expect(page.getByTestId('user-balloon')).toHaveText(['4', 'Uma dica para hoje']);
  await press(page, 'Continuar');
  await press(page, 'Ir para o início');
  await expectRoute(page, 'DASHBOARD_HOME');
});

test('the triage asks for a text, a date and choices, and ends in recommendations', async ({ page }) => {
  await signIn(page, people.ana);
  await openLink(page, 'triage/pellix?flowId=100&from=welcome', 'conciergeTriage');
  await type(page, 'Aninha');
  await expect(page.getByText('Prazer, Aninha!')).toBeVisible();

  await press(page, /Inserir Data/);
  await press(page, 'Confirmar');
  await press(page, 'Enviar resposta');
  await expect(page.getByTestId('user-balloon').first()).toHaveText(/^\d\d\/\d\d\/\d{4}$/);
  await press(page, 'Ansiedade');
  await press(page, 'Nunca fiz');
  await press(page, 'Ver profissionais');
  await expectRoute(page, 'triage_recon_professional');
});

test('a test is answered in its form and ends in its result', async ({ page }) => {
  await signIn(page, people.ana);
  await openLink(page, 'content/53');
  await page.getByTestId('call-to-action').click();
  await answerForm(page, -1);
  await expectRoute(page, 'EXERCISE_RESULT');
  await expect(page.getByText('Quem pode cuidar de você')).toBeVisible();
});

test('an exercise with a script is a chat for its test group, and counts as done', async ({ page, service }) => {
  await service.setRemoteConfig({ ABTEST_ID: 'typeform-chat' });
  await signIn(page, people.ana);
  await openLink(page, 'content/54');
  await page.getByTestId('call-to-action').click();
  for (const action of ['Vamos lá', 'Lembrei', 'Pensei em alguém', 'Concluir']) await press(page, action);

  await expect(page.getByTestId('exercise-chat')).toBeHidden();
  const reports = async () => (await service.requests('/main/content/54/completion')).map(({ body }) => body);
  await expect.poll(reports).toEqual([{ percentage: 1 }, { percentage: 100 }]);
});
