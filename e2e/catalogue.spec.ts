import { expect } from '@playwright/test';
import { recorded, test } from './support/test';

test('every page of the catalogue draws', async ({ page }) => {
  test.slow();
  await page.goto('/#/open?link=velmori://storybook');
  const entries = page.getByTestId('catalogue-entry');
  await expect(entries.first()).toBeVisible();

  for (const title of await entries.evaluateAll((all) => all.map((entry) => entry.ariaLabel ?? ''))) {
    await page.getByRole('button', { name: title, exact: true }).click();
    await expect(page.getByRole('heading', { name: title, exact: true }).first()).toBeVisible();
    await page.goBack();
  }

  expect((await recorded(page, 'crashReporter')).filter(({ call }) => call === 'exception')).toEqual([]);
});
