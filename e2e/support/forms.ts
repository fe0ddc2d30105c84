import { expect, type Page } from '@playwright/test';

/** The questions of the form that is open. */
export const formOf = (page: Page) => page.frameLocator('[title="Formulário"]').frameLocator('[title="Perguntas"]');

/** Gives every question the choice at one place (0 the lowest, -1 the highest), skips free texts, and sends the form. */
export async function answerForm(page: Page, place = 0): Promise<void> {
  const form = formOf(page);
  const send = form.getByRole('button', { name: 'Enviar respostas' });
  await expect(form.getByRole('heading')).toBeVisible();
  while (!(await send.isVisible())) {
    const choices = form.locator('.choice');
    await ((await choices.count()) > 0 ? choices.nth(place) : form.getByRole('button', { name: 'Continuar' })).click();
  }
  await send.click();
}
