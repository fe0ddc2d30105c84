import type { Page } from '@playwright/test';

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

export const press = (page: Page, name: string | RegExp) => button(page, name).click();

export const tick = (page: Page, name: string | RegExp) => page.getByRole('checkbox', { name }).click();

/** How far the open player has come. */
export const secondOf = async (page: Page) => Number(await page.getByRole('slider').getAttribute('aria-valuenow'));

/** Presses a button of the phone's own alert. */
export const answerAlert = (page: Page, name: string) =>
  page.getByTestId('SystemAlert').getByRole('button', { name }).click();
