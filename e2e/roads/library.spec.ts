import { expect } from '@playwright/test';
import { button, field, secondOf } from '../support/locators';
import { people } from '../support/people';
import { expectRoute, signIn } from '../support/signIn';
import { test } from '../support/test';

const TITLE = 'Pausa para o chá';

function bottomOfList(row: Element): number {
  let list = row;
  while (list.parentElement && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
  return list.getBoundingClientRect().bottom;
}

test('from the home to an audio that is found, kept, and heard while the app is used', async ({ page }) => {
  const miniPlayer = page.getByTestId('MiniPlayer');
  await signIn(page, people.fabio);
  await button(page, /Biblioteca/).click();
  await button(page, 'Buscar').click();
  await field(page, 'Buscar na biblioteca').fill('chá');
  await button(page, new RegExp(TITLE)).click();

  await button(page, 'Salvar nos favoritos').click();
  await button(page, 'Ouvir agora').click();
  await expect(miniPlayer).toContainText(TITLE);
  for (const route of ['LIBRARY_SEARCH', 'LIBRARY_HOME', 'DASHBOARD_HOME']) {
    await button(page, 'Voltar').click();
    await expectRoute(page, route);
  }
  await expect(miniPlayer).toBeVisible();

  await page.getByRole('tab', { name: 'Perfil' }).click();
  // The tab ends where the player begins.
  const menuEnd = await button(page, 'Sair').evaluate(bottomOfList);
  expect(menuEnd).toBeCloseTo(await miniPlayer.evaluate((bar) => bar.getBoundingClientRect().top), 0);
  await button(page, 'Meus Favoritos').click();
  await page.getByRole('tab', { name: 'Conteúdos' }).click();
  await expect(button(page, TITLE)).toBeVisible();

  await button(page, /Abrir o player/).click();
  await expect.poll(() => secondOf(page)).toBeGreaterThan(0);
  await button(page, 'Minimizar o player').click();
  await button(page, 'Fechar Mini Player').click();
  await expect(page.getByTestId('Player')).not.toBeAttached();
  await expect(button(page, TITLE).getByTestId('progress-bar')).toBeVisible();
});
