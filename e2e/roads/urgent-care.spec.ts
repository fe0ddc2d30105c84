import { expect, type Page } from '@playwright/test';
import { button } from '../support/locators';
import { people } from '../support/people';
import { expectRoute, signIn } from '../support/signIn';
import { recorded, test } from '../support/test';

/** Presses a button that is wholly in sight: nobody in a crisis should have to scroll for it. */
async function pressInSight(page: Page, name: string) {
  await expect(button(page, name)).toBeInViewport({ ratio: 1 });
  await button(page, name).click();
}

test.use({ viewport: { width: 360, height: 640 } });

test('from the home through the queue to a call, and back home when it is over', async ({ page }) => {
  const call = page.frameLocator('[title="Atendimento urgente"]');
  await signIn(page, people.elisa);
  await pressInSight(page, 'Atalho: SOS');
  await pressInSight(page, 'Falar com alguém agora');
  await expect(call.getByText('Você está na fila')).toBeVisible();

  await call.getByRole('button', { name: 'Simular: alguém atende' }).click();
  await expect(call.getByText('Atendimento em andamento')).toBeVisible();
  await call.getByRole('button', { name: 'Encerrar atendimento' }).click();
  // The queue has told the app of the end, so leaving asks nothing.
  await expect.poll(async () => JSON.stringify(await recorded(page, 'productAnalytics'))).toContain('callCompleted');
  await button(page, 'Fechar').click();
  await expectRoute(page, 'DASHBOARD_HOME');
});

test('from the home to a request to be called back', async ({ page }) => {
  await signIn(page, people.bruno);
  await pressInSight(page, 'Atalho: SOS');
  await expect(page.getByRole('textbox', { name: 'Número de telefone' })).toHaveValue('(21) 98765-0002');
  await pressInSight(page, 'Pedir uma ligação');
  await expect(page.getByText('Recebemos seu pedido')).toBeVisible();
  await pressInSight(page, 'Voltar ao app');
  await expectRoute(page, 'DASHBOARD_HOME');
});

test('from the home to the dialler, for the call centre and for an ambulance', async ({ page }) => {
  await signIn(page, people.ana);
  await pressInSight(page, 'Atalho: SOS');
  await pressInSight(page, 'Ligar para 188');
  await pressInSight(page, 'Ligar para o SAMU: 192');
  const dialled = async () => (await recorded(page, 'urlOpener')).map(({ args }) => args[0]);
  await expect.poll(dialled).toEqual(['tel:188', 'tel:192']);
});
