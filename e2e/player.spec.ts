import { expect, type Page } from '@playwright/test';
import { button, secondOf } from './support/locators';
import { openLink } from './support/openLink';
import { people } from './support/people';
import { expectRoute, signIn, signOut } from './support/signIn';
import { test } from './support/test';

const miniPlayer = (page: Page) => page.getByTestId('MiniPlayer');

async function expand(page: Page) {
  await button(page, /Abrir o player/).click();
  await expect(miniPlayer(page)).toBeHidden();
}

async function slideTo(page: Page, share: number) {
  const slider = page.getByRole('slider');
  const { width = 0, height = 0 } = (await slider.boundingBox()) ?? {};
  await slider.click({ position: { x: width * share, y: height / 2 } });
}

test.beforeEach(({ page }) => signIn(page, people.ana));

test('an audio goes on through the app, and after a restart goes on where it was closed', async ({ page, service }) => {
  test.slow();
  await openLink(page, 'content/30');
  await button(page, 'Ouvir agora').click();
  await expand(page);
  await expect.poll(() => secondOf(page)).toBeGreaterThan(0);
  await slideTo(page, 0.5);
  await button(page, 'Minimizar o player').click();

  await button(page, 'Voltar').click();
  await expect(miniPlayer(page)).toBeVisible();
  await button(page, /Notificações/).click();
  await expect(miniPlayer(page)).toBeHidden();
  await button(page, 'Voltar').click();
  await expand(page);
  await expect.poll(() => secondOf(page)).toBeGreaterThan(30);

  await button(page, 'Pausar').click();
  const stoppedAt = await secondOf(page);
  await button(page, 'Minimizar o player').click();
  await button(page, 'Fechar Mini Player').click();
  await expect.poll(() => service.requests('/main/content/30/completion')).toHaveLength(2);

  await page.reload();
  await expectRoute(page, 'DASHBOARD_HOME');
  await openLink(page, 'content/30');
  await button(page, 'Ouvir agora').click();
  await expand(page);
  await expect.poll(() => secondOf(page)).toBeGreaterThan(0);
  const resumedAt = await secondOf(page);
  expect(resumedAt).toBeGreaterThanOrEqual(stoppedAt);
  expect(resumedAt).toBeLessThan(stoppedAt + 10);
});

test('a journey plays its parts in turn, from a video on to an audio', async ({ page, service }) => {
  await openLink(page, 'journey/21');
  await button(page, /^Respiração guiada/).click();
  await expect.poll(() => secondOf(page)).toBeGreaterThan(0);
  await slideTo(page, 0.93);

  await expect(page.getByRole('heading', { name: 'Firme como uma montanha' })).toBeVisible();
  await expect.poll(() => secondOf(page)).toBeGreaterThanOrEqual(15);
  await button(page, 'Minimizar o player').click();
  await expect(button(page, /^Respiração guiada, .* 100% concluído/)).toBeVisible();
  expect((await service.requests('/main/content/32/completion')).at(-1)?.body).toEqual({ percentage: 100 });
});

test('a file that cannot be loaded says so, and plays at the next try; signing out ends it', async ({
  page,
  service,
}) => {
  await service.fail({ path: '/recordings/rain.mp3', times: 'always' });
  await openLink(page, 'content/31');
  await button(page, 'Ouvir agora').click();
  await button(page, 'Entendi').click();

  await service.clearFaults();
  await button(page, 'Reproduzir').click();
  await expand(page);
  await expect.poll(() => secondOf(page)).toBeGreaterThan(36);
  await button(page, 'Minimizar o player').click();
  await button(page, 'Voltar').click();

  await signOut(page);
  await expect(page.getByTestId('Player')).not.toBeAttached();
  const reports = await service.requests('/main/content/31/completion');
  const [opening] = await service.requests('/main/content/31');
  expect(reports.map(({ headers }) => headers.authorization)).toEqual([opening?.headers.authorization]);
});
