import { expect, type Page } from '@playwright/test';

interface Credentials {
  email: string;
  password: string;
}

/** Opens the app and goes from the welcome home to the sign-in form. */
export async function openLogin(page: Page): Promise<void> {
  await page.goto('/');
  await page.getByRole('button', { name: 'Já tenho conta' }).click();
}

export async function submitLogin(page: Page, { email, password }: Credentials): Promise<void> {
  await page.getByRole('textbox', { name: 'E-mail', exact: true }).fill(email);
  await page.getByRole('textbox', { name: 'Senha', exact: true }).fill(password);
  await page.getByRole('button', { name: 'ENTRAR', exact: true }).click();
}

/** Opens the app and signs one of `people` in through the real screens. Ends on the home tab. */
export async function signIn(page: Page, person: Credentials): Promise<void> {
  await openLogin(page);
  await submitLogin(page, person);
  await expectRoute(page, 'DASHBOARD_HOME');
}

/** Waits for a route to be in front, whatever prompt may cover it. */
export async function expectRoute(page: Page, route: string): Promise<void> {
  const currentRoute = () => page.evaluate(() => Reflect.get(globalThis, 'velmori')?.navigation?.current().route);
  await expect.poll(currentRoute).toBe(route);
}

/** Signs out through the profile tab. Ends on the welcome home. */
export async function signOut(page: Page): Promise<void> {
  await page.getByRole('tab', { name: 'Perfil' }).click();
  await page.getByRole('button', { name: 'Sair', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Já tenho conta' })).toBeVisible();
}

/** The home's greeting, which begins with the time of day. */
export const greeting = (page: Page, firstName: string) =>
  page.getByRole('heading', { name: new RegExp(`^Bo(m dia|a tarde|a noite) ${firstName}$`) });
