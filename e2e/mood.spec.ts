import { expect, type Page } from '@playwright/test';
import { button, tick } from './support/locators';
import { openLink } from './support/openLink';
import { people } from './support/people';
import { pendingReminders, setUpNotifications, steer } from './support/phone';
import { expectRoute, signIn } from './support/signIn';
import { recorded, test } from './support/test';

const SAVE = { path: '/main/mood-tracker', method: 'POST' };
const RECORDS = 'MOODTRACKER_DIARY_RECORDS';

const saveButton = (page: Page) => page.getByTestId('ReasonsScreenTestID.ButtonSendMoodTracker');
const shownDay = (page: Page, day: number, month: string) =>
  page.getByRole('button', { name: new RegExp(`, ${day} de ${month}`) }).and(page.locator(':not([inert] *)'));

async function choose(page: Page, emotion: string, ...reasons: string[]) {
  await button(page, emotion).click();
  for (const name of reasons) await tick(page, name);
}

test('a record with a note survives a refusal, and lands in the diary', async ({ page, service }) => {
  await signIn(page, people.gabriela);
  await service.fail({ path: '/main/taxonomy', times: 2 });
  await openLink(page, 'moodtracker', 'EMOTIONS_SCREEN');
  await button(page, /tentar/i).click();
  await button(page, 'Gratidão').click();
  await button(page, /tentar/i).click();
  for (const name of ['Sono', 'Família']) await tick(page, name);
  await button(page, 'Escrever anotação').click();
  await page.getByRole('textbox', { name: 'Anotação' }).fill('Dormi bem.\nLiguei para a vó.\nDia bom.');
  await page.getByTestId('ReasonsScreenTestID.NoteModalSave').click();

  await service.fail(SAVE);
  await saveButton(page).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await saveButton(page).click();

  await expectRoute(page, RECORDS);
  await expect(page.getByText(/^Gratidão, às \d\d:\d\d$/)).toHaveCount(1);
  expect((await service.requests(SAVE.path, 'POST')).at(-1)?.body).toEqual({
    emotion: 103,
    reasons: [201, 401],
    note: 'Dormi bem.\nLiguei para a vó.\nDia bom.',
    timezone: 'America/Sao_Paulo',
  });
  await page.getByRole('button', { name: /Anotações/ }).click();
  await expect(page.getByRole('button', { name: /Anotações/ })).toHaveAttribute('aria-expanded', 'true');
  await button(page, 'Voltar').click();
  await expectRoute(page, 'DASHBOARD_HOME');
});

for (const [timezoneId, offset] of [
  ['America/Manaus', '-04:00'],
  ['Asia/Tokyo', '+09:00'],
] as const) {
  test.describe(timezoneId, () => {
    test.use({ timezoneId });

    test('a record for the first day of last month stands on that day', async ({ page, service }) => {
      await signIn(page, people.gabriela);
      const { key, name } = await page.evaluate(() => {
        const first = new Date(new Date().getFullYear(), new Date().getMonth() - 1, 1);
        return { key: first.toLocaleDateString('sv'), name: first.toLocaleDateString('pt-BR', { month: 'long' }) };
      });
      await openLink(page, 'diary', RECORDS);
      await button(page, 'Mês anterior').click();
      const months = page.getByTestId('MoodTrackerCalendar.Months');
      await expect.poll(() => months.evaluate((strip) => strip.scrollLeft / strip.clientWidth)).toBe(1);
      await shownDay(page, 1, name).click();
      await button(page, /registrar emoção/i).click();
      await button(page, 'Ajuda').click();
      await expectRoute(page, 'MOODTRACKER_TOOLTIP');
      await button(page, /registrar emoção/i).click();
      await choose(page, 'Calma', 'Lazer');
      await saveButton(page).click();

      await expect(page.getByText(/^Calma, registro feito em/)).toBeVisible();
      await expect(shownDay(page, 1, name)).toHaveAccessibleName(/Calma, 1 registro$/);
      await expect(shownDay(page, 2, name)).not.toHaveAccessibleName(/registro/);
      const [saved] = await service.requests(SAVE.path, 'POST');
      expect(saved?.body).toMatchObject({
        targetDate: new Date(`${key}T00:00${offset}`).toISOString(),
        timezone: timezoneId,
      });
    });
  });
}

test('a month that cannot be loaded says so until it is tried again', async ({ page, service }) => {
  await signIn(page, people.gabriela);
  await openLink(page, 'diary', RECORDS);
  await expect(page.getByText('Ainda não há registros neste dia.')).toBeVisible();
  await service.fail(SAVE.path);
  await button(page, 'Mês anterior').click();
  await button(page, /tentar/i).click();
  await expect(button(page, 'Mês anterior')).toBeVisible();
  const moves = (await recorded(page)).filter((call) => /clickMonth/.test(JSON.stringify(call)));
  expect(JSON.stringify(moves)).toMatch(/backward/i);
  expect(JSON.stringify(moves)).not.toMatch(/forward/i);
});

test('a hard emotion brings professionals to somebody without a recent session', async ({ page }) => {
  await signIn(page, people.gabriela);
  await openLink(page, 'moodtracker', 'EMOTIONS_SCREEN');
  await choose(page, 'Tristeza', 'Sono');
  await saveButton(page).click();
  await expect(page.getByText('Conversar pode ajudar')).toBeVisible();
  await expect(page.getByRole('dialog').getByText(/CRP: /).first()).toBeVisible();
  await button(page, 'Ver mais profissionais').click();
  await expectRoute(page, 'SearchProfessional');
});

test('a link shows the analysis, and a record leads to the daily reminder', async ({ page }) => {
  await setUpNotifications(page, { permission: 'granted' });
  await signIn(page, people.ana);
  await openLink(page, 'diary/analysis', 'MOODTRACKER_DIARY_ANALYSIS');
  await expect(page.getByText('Emoções mais frequentes')).toBeVisible();

  await openLink(page, 'moodtracker', 'EMOTIONS_SCREEN');
  await choose(page, 'Alegria', 'Lazer');
  await saveButton(page).click();
  await button(page, /criar lembrete/i).click();
  await expectRoute(page, 'MOODTRACKER_DIARY_SETTINGS');

  const pending = () => pendingReminders(page);
  const reminder = page.getByRole('switch', { name: 'Lembrar todos os dias' });
  await reminder.click();
  await expect.poll(pending).toMatchObject([{ userInfo: { deeplink: 'velmori://moodtracker' } }]);
  await expect(reminder).toBeChecked();
  await reminder.click();
  await expect.poll(pending).toEqual([]);

  await steer(page, 'localNotifications', 'setPermission', 'denied');
  await reminder.click();
  await expect(button(page, /ajustes|configura/i)).toBeVisible();
  await expect(page.getByRole('switch', { includeHidden: true })).not.toBeChecked();
});
