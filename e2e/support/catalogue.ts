import type { Page } from '@playwright/test';

/** Opens the app on the story of this name, whatever its kind. */
export async function openStory(page: Page, name: string): Promise<void> {
  await page.goto('/#/open?link=velmori://storybook');
  await page.getByRole('button', { name: new RegExp(`\\| ${name}$`) }).click();
}
