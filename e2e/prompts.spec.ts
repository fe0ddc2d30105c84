import { expect, type Page } from '@playwright/test';
import { press } from './support/locators';
import { people } from './support/people';
import { setUpNotifications, steer } from './support/phone';
import { expectRoute, signIn } from './support/signIn';
import { recorded, test } from './support/test';

const CRM = '/crm/push-callback';

const permissionPrompt = (page: Page) => page.getByText('Ative as notificações e receba');

test('the permission prompt asks the phone, and the CRM learns the answer', async ({ page, service }) => {
  const reported = async () => (await service.requests(CRM)).at(-1)?.body;
  await setUpNotifications(page, { permission: 'undecided' });
  await signIn(page, people.ana);
  await expect.poll(reported).toMatchObject({ email: people.ana.email, enabled: false });

  await press(page, 'Ativar notificações');
  await expect(permissionPrompt(page)).toBeHidden();
  await expect.poll(reported).toMatchObject({ email: people.ana.email, enabled: true });
});

test('prompts come one at a time, and one that was put off stays away in the next run', async ({ page, service }) => {
  const screeningPrompt = page.getByText('Como você tem se sentido?');
  const profilePrompt = page.getByText('Complete seu perfil');
  await service.setRemoteConfig({
    CONFIG_MODAL_CARE_SCREENING: { visible: true, daysToRemember: 7 },
    COMPLETE_PROFILE_ALERT_ENABLED: true,
  });
  await setUpNotifications(page, { permission: 'undecided' });
  await signIn(page, people.fabio);

  await expect(permissionPrompt(page)).toBeVisible();
  await expect(screeningPrompt.or(profilePrompt)).toBeHidden();
  await press(page, 'Lembrar depois');

  // The profile's prompt ranks higher, but rests for a minute after losing a turn.
  await expect(screeningPrompt).toBeVisible();
  await expect(permissionPrompt(page).or(profilePrompt)).toBeHidden();
  await press(page, 'Lembrar depois');
  await expect(screeningPrompt).toBeHidden();

  await page.reload();
  await expect(profilePrompt).toBeVisible();
  await press(page, 'Completar perfil');
  await expectRoute(page, 'modals_CompleteProfileScreen');
});

test('the chat has a prompt of its own', async ({ page, service }) => {
  await service.setRemoteConfig({ NOTIFICATION_PERMISSION_RETRY_DAYS: 0 });
  await setUpNotifications(page, { permission: 'denied' });
  await signIn(page, people.ana);
  await steer(page, 'incomingLinks', 'deliver', 'velmori://chat');

  await press(page, 'Ativar notificações');
  await expect(page.getByText('Não perca novas mensagens')).toBeHidden();
  expect(await recorded(page, 'systemSettings')).toMatchObject([{ call: 'openSettings' }]);
});

test('a tapped push opens its link', async ({ page }) => {
  await signIn(page, people.ana);
  const data = { source: 'Insider', deeplink: 'velmori://notification/settings' };
  await steer(page, 'localNotifications', 'deliver', { id: 'offer', userInteraction: true, data });
  await expectRoute(page, 'main-notification-settings');
});

test('a reminder that opens the app from cold opens its link', async ({ page }) => {
  const userInfo = { schedulerId: 'moodtracker', deeplink: 'velmori://notification/settings' };
  const firesAt = Date.now() + 3_600_000;
  await setUpNotifications(page, {
    pending: [{ id: 7, channelId: 'schedule:moodtracker', message: 'Oi', userInfo, firesAt }],
  });
  await signIn(page, people.ana);

  // The tap comes while the scheduler's code is still on its way.
  let onTapped = () => {};
  const tapped = new Promise<void>((resolve) => {
    onTapped = resolve;
  });
  await page.route(/latePart/, (route) => tapped.then(() => route.continue()));
  await page.reload();
  await steer(page, 'localNotifications', 'tap', 7);
  onTapped();

  await expectRoute(page, 'main-notification-settings');
  expect(JSON.stringify(await recorded(page, 'productAnalytics'))).toContain('at_moodtracker_mood_notification');
});
