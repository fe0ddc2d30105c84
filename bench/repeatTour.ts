import type { Browser, Page } from '@playwright/test';
import { openLink } from '../e2e/support/openLink';
import { expectRoute } from '../e2e/support/signIn';
import { openPhone, type Subject } from './openPhone';

const TOURS = 3;
const TABS = [/^Conversas/, /^Buscar/, /^Perfil/, /^Início/];
const MAIN_SCREENS = [
  'notifications',
  'professional/helena-martins',
  'my-profile/my-sessions',
  'library',
  'content/30',
  'moodtracker',
  'diary',
  'journeys',
  'benefits',
  'matchmaking',
];
const SETTLE_MS = 1200;

/** Visits every tab and main screen three times. Returns the megabytes of script memory in use after each tour. */
export async function repeatTour(browser: Browser, subject: Subject): Promise<number[]> {
  const { page, devTools } = await openPhone(browser, subject, { slowdown: 1 });
  await page.goto('/');
  await expectRoute(page, 'DASHBOARD_HOME');

  const megabytes: number[] = [];
  while (megabytes.length < TOURS) {
    await tour(page);
    await devTools.send('HeapProfiler.collectGarbage');
    megabytes.push((await devTools.send('Runtime.getHeapUsage')).usedSize / 1e6);
  }
  await page.context().close();
  return megabytes;
}

async function tour(page: Page): Promise<void> {
  for (const name of TABS) {
    await page.getByRole('tab', { name }).click();
    await page.waitForTimeout(SETTLE_MS);
  }
  for (const link of MAIN_SCREENS) {
    await openLink(page, link);
    await page.waitForTimeout(SETTLE_MS);
    await openLink(page, 'dashboard', 'DASHBOARD_HOME');
  }
  await page.waitForTimeout(SETTLE_MS);
}
