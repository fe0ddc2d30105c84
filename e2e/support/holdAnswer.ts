import type { Page } from '@playwright/test';

/** Holds back the answers from an address. The function that it returns lets them go, and waits for the first. */
export async function holdAnswer(page: Page, path: string): Promise<() => Promise<void>> {
  const address = `**${path}*`;
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(address, (route) => released.then(() => route.fallback()));

  return async () => {
    const answered = page.waitForResponse(address);
    release();
    await answered;
  };
}
