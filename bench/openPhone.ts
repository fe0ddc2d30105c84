import type { Browser, BrowserContextOptions } from '@playwright/test';
import playwrightConfig from '../playwright.config';

export interface Subject {
  url: string;
  /** What the browser has stored; nothing on a first visit. */
  storageState?: BrowserContextOptions['storageState'];
}

/** A blank page of a phone's size, with nothing in its cache and a slowed processor. */
export async function openPhone(browser: Browser, { url, storageState }: Subject, { slowdown = 4 } = {}) {
  const { viewport, hasTouch, locale, timezoneId } = playwrightConfig.use ?? {};
  const context = await browser.newContext({ baseURL: url, storageState, viewport, hasTouch, locale, timezoneId });
  // tsx wraps named functions in a helper `__name`, also those that are sent to a page, which has no such helper.
  await context.addInitScript('globalThis.__name = (named) => named');
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  return { page, devTools };
}

export type Phone = Awaited<ReturnType<typeof openPhone>>;
