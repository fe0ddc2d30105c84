import { expect, type Locator } from '@playwright/test';
import { openStory } from './support/catalogue';
import { test } from './support/test';
import { dragDown } from './support/touch';

async function boxOf(element: Locator) {
  const box = await element.boundingBox();
  if (!box) throw new Error('The element is not drawn');
  return box;
}

/** How far the sheet reaches below the screen: 0 when it is up. */
async function sunkBy(sheet: Locator) {
  const { y, height } = await boxOf(sheet);
  return Math.round(y + height - (sheet.page().viewportSize()?.height ?? 0));
}

async function dragSheetDown(sheet: Locator, from: Locator, distance: number) {
  const { x, y, width, height } = await boxOf(from);
  await dragDown(sheet.page(), { x: x + width / 2, y: y + height / 2 }, distance, {
    beforeRelease: async () =>
      expect(await sunkBy(sheet), 'the sheet follows the finger').toBeGreaterThan(distance / 2),
  });
}

test('the bottom calendar follows a drag, closes without a pick, and reports a picked day', async ({ page }) => {
  await page.clock.setSystemTime('2030-03-04T15:00:00-03:00');
  await openStory(page, 'Calendar variants');
  const sheet = page.getByRole('dialog', { name: 'Escolher dia' });
  const day = (date: string) => sheet.getByRole('button', { name: `, ${date} de 2030` });
  const heldDay = page.getByRole('button', { name: /^\S{3}, \d+ de \S+$/ });
  const expectUp = () => expect.poll(() => sunkBy(sheet)).toBe(0);

  async function open() {
    await heldDay.click();
    await expect(sheet).toBeVisible();
    await expectUp();
  }

  await open();
  await dragSheetDown(sheet, day('6 de março'), 80);
  await expectUp();
  await dragSheetDown(sheet, day('6 de março'), 250);
  await expect(sheet).toBeHidden();
  await expect(heldDay, 'a drag that begins on a day does not pick it').toHaveText('seg, 4 de março');

  await open();
  await expect(day('3 de março')).toBeDisabled();
  await sheet.getByRole('button', { name: 'Próximo mês' }).tap();
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();

  await open();
  await day('18 de abril').tap();
  await expect(sheet).toBeHidden();
  await expect(heldDay).toHaveText('qui, 18 de abril');
});

test('a tap and the arrow keys choose a point of the chart', async ({ page }) => {
  await openStory(page, 'Line chart variants');
  const scores = page.getByRole('slider');
  const { x, width } = await boxOf(scores);

  await scores.tap({ position: { x: width * 0.32, y: 60 } });
  await expect(scores).toHaveAttribute('aria-valuetext', '30');
  const label = await boxOf(scores.locator('..').getByText('30', { exact: true }));
  expect(Math.abs(label.x + label.width / 2 - (x + width * 0.3)), 'the column stands at the point').toBeLessThan(4);

  await scores.press('ArrowRight');
  await expect(scores).toHaveAttribute('aria-valuetext', '40');

  await page.getByRole('button', { name: 'Qua, Mais ou menos' }).tap();
  await expect(page.getByText('Mais ou menos', { exact: true })).toBeVisible();
});
