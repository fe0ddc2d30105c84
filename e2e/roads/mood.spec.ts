import { expect } from '@playwright/test';
import { button, tick } from '../support/locators';
import { people } from '../support/people';
import { pendingReminders } from '../support/phone';
import { expectRoute, signIn, signOut, submitLogin } from '../support/signIn';
import { recorded, test } from '../support/test';

const SECRET = 'Liguei para a vó';
const NOTE = `Dormi bem.\n${SECRET}.\nQuero mais dias assim.`;

test('a first mood goes from the home into the diary, gets a reminder, and stays private', async ({ page }) => {
  test.slow();
  await signIn(page, people.gabriela);

  await test.step('records an emotion with its reasons and a note', async () => {
    await button(page, 'Como você está hoje?').click();
    await button(page, 'Gratidão').click();
    for (const name of ['Sono', 'Família']) await tick(page, name);
    await button(page, 'Escrever anotação').click();
    await page.getByRole('textbox', { name: 'Anotação' }).fill(NOTE);
    await page.getByRole('dialog').getByRole('button', { name: 'Salvar' }).click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await button(page, 'Salvar').dblclick();
    await expectRoute(page, 'MOODTRACKER_DIARY_RECORDS');
  });

  await test.step('finds it on the home', async () => {
    await button(page, 'Voltar').click();
    await expect(page.getByRole('heading', { name: 'Sua semana' })).toBeVisible();
    await expect(button(page, / gratidão$/)).toBeVisible();
  });

  await test.step('reads it in the diary', async () => {
    await button(page, 'Ver diário').click();
    await button(page, /Gratidão, 1 registro$/)
      .first()
      .click();
    const records = page.getByRole('dialog', { name: 'Registros do dia' });
    await expect(records).toContainText(/Gratidão, às \d\d:\d\dFamíliaSono/);
    await records.getByRole('button', { name: /^Anotações/ }).click();
    await expect(records.getByTestId('Note.Note')).toHaveJSProperty('textContent', NOTE);
  });

  await test.step('asks to be reminded at half past eight', async () => {
    await button(page, 'Configurações').click();
    await button(page, 'Horário: 19:00').click();
    await page.getByRole('combobox', { name: 'hora' }).selectOption({ label: '08' });
    await page.getByRole('combobox', { name: 'minuto' }).selectOption({ label: '30' });
    await button(page, 'Confirmar').click();
    await expect(page.getByRole('switch', { name: 'Lembrar todos os dias' })).toBeChecked();
    await expect
      .poll(() => pendingReminders(page))
      .toMatchObject([{ repeatType: 'day', userInfo: { deeplink: 'velmori://moodtracker' } }]);
    const [reminder] = await pendingReminders(page);
    expect(await page.evaluate((at) => new Date(at).toTimeString(), reminder?.firesAt ?? 0)).toMatch(/^08:30/);

    await button(page, 'Voltar').click();
    await expectRoute(page, 'MOODTRACKER_DIARY_RECORDS');
    await button(page, 'Voltar').click();
    await expectRoute(page, 'DASHBOARD_HOME');
  });

  await test.step('leaves the note to no vendor, no storage and no next person', async () => {
    expect(JSON.stringify(await recorded(page))).not.toContain(SECRET);
    expect(await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]))).not.toContain(SECRET);

    await signOut(page);
    await expect.poll(() => pendingReminders(page)).toEqual([]);
    await button(page, 'Já tenho conta').click();
    await submitLogin(page, people.ana);
    await button(page, 'Ver diário').click();
    await expect(page.getByText('Ainda não há registros neste dia.')).toBeVisible();
  });
});
