import { expect, type Page } from '@playwright/test';
import { people } from './support/people';
import { setUpNotifications, steer } from './support/phone';
import { expectRoute, signIn } from './support/signIn';
import { recorded, test } from './support/test';

const PREFERENCES = '/services/notifications/preferences';

const toggle = (page: Page, name: string) => page.getByRole('switch', { name, exact: true });
const openSettings = (page: Page) => steer(page, 'incomingLinks', 'deliver', 'velmori://notification/settings');

test('switches are saved, on the main screen and in a category', async ({ page, service }) => {
  await signIn(page, people.ana);
  await openSettings(page);
  await expect(page.getByText('Ativadas', { exact: true })).toBeVisible();

  await toggle(page, 'Mensagens: Por e-mail').click();
  await page.getByRole('button', { name: 'Escolher assuntos de Sessões' }).click();
  await toggle(page, 'Pagamentos e recibos: No celular').click();
  await expect
    .poll(async () => JSON.stringify((await service.requests(PREFERENCES, 'POST')).at(-1)?.body))
    .toContain('"Pagamentos e recibos","channels":{"push":true');

  // Without the phone's copy, what shows next can only be the service's.
  await page.evaluate(() => localStorage.removeItem('SelectorPersistency::notification-settings'));
  await page.reload();
  await expectRoute(page, 'DASHBOARD_HOME');
  await openSettings(page);
  await expect(toggle(page, 'Mensagens: Por e-mail')).not.toBeChecked();
  await page.getByRole('button', { name: 'Escolher assuntos de Sessões' }).click();
  await expect(toggle(page, 'Pagamentos e recibos: No celular')).toBeChecked();
});

test('a switch goes back when it cannot be saved', async ({ page, service }) => {
  await signIn(page, people.ana);
  await openSettings(page);
  await expect(toggle(page, 'Receber no celular')).toBeChecked();

  await service.fail({ path: PREFERENCES, method: 'POST' });
  await toggle(page, 'Receber no celular').click();
  await expect.poll(() => service.requests(PREFERENCES, 'POST')).toHaveLength(1);
  await expect(toggle(page, 'Receber no celular')).toBeChecked();
  await expect(page.getByText('Ativadas', { exact: true })).toBeVisible();

  await toggle(page, 'Receber no celular').click();
  await expect(page.getByText('Em pausa', { exact: true })).toBeVisible();
  await expect(toggle(page, 'Sessões: No celular')).toBeHidden();
});

test('nothing can be switched until the preferences have loaded', async ({ page, service }) => {
  await signIn(page, people.ana);
  await service.fail(PREFERENCES);
  await openSettings(page);
  await expect(page.getByText('Não conseguimos carregar suas escolhas')).toBeVisible();
  await expect(toggle(page, 'Receber no celular')).toBeDisabled();

  await page.getByRole('button', { name: 'Tentar de novo' }).click();
  await expect(toggle(page, 'Receber no celular')).toBeEnabled();
});

test("a refused permission leads to the phone's settings, and the screen follows what is chosen there", async ({
  page,
  service,
}) => {
  await service.setRemoteConfig({ NOTIFICATION_PERMISSION_RETRY_DAYS: 0 });
  await setUpNotifications(page, { permission: 'denied' });
  await signIn(page, people.ana);
  await openSettings(page);

  await page.getByRole('dialog').getByRole('button', { name: 'Abrir ajustes' }).click();
  await expect.poll(() => recorded(page, 'systemSettings')).toMatchObject([{ call: 'openSettings' }]);
  await expect(page.getByText('Desativadas', { exact: true })).toBeVisible();
  await expect(toggle(page, 'Receber no celular')).toBeDisabled();

  await steer(page, 'localNotifications', 'setPermission', 'granted');
  await expect(page.getByText('Ativadas', { exact: true })).toBeVisible();
});
