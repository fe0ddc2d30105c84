// Started by `npm run strip`, with the folder of the browser build.
import { type Browser, chromium } from '@playwright/test';
import { startLocalService } from 'local-service/startLocalService';
import { openLink } from '../e2e/support/openLink';
import { people } from '../e2e/support/people';
import { signIn } from '../e2e/support/signIn';
import playwrightConfig from '../playwright.config';
import { findBrowser } from '../scripts/lib/findBrowser.mjs';

const STRIP = 'docs/screens.jpg';
const LINKS = [
  'dashboard',
  'main/search-professionals',
  'professional/helena-martins',
  'moodtracker',
  'diary/analysis',
  'library',
];
/** Long enough for a screen's loads, pictures and entrance. */
const SETTLE_MS = 4000;

async function main() {
  const service = await startLocalService({ port: Number(process.env.PORT), webBuild: process.argv[2] });
  const browser = await chromium.launch(await findBrowser());
  try {
    await saveStrip(browser, await takeScreens(browser, service.url));
    console.log(`Saved ${STRIP}`);
  } finally {
    await Promise.all([browser.close(), service.stop()]);
  }
}

async function takeScreens(browser: Browser, baseURL: string): Promise<Buffer[]> {
  const { viewport, hasTouch, locale, timezoneId } = playwrightConfig.use ?? {};
  const page = await browser.newPage({ baseURL, viewport, hasTouch, locale, timezoneId, deviceScaleFactor: 2 });
  await signIn(page, people.ana);

  const screens: Buffer[] = [];
  for (const link of LINKS) {
    await openLink(page, link);
    await page.waitForTimeout(SETTLE_MS);
    screens.push(await page.screenshot());
  }
  return screens;
}

async function saveStrip(browser: Browser, screens: Buffer[]): Promise<void> {
  const page = await browser.newPage({ viewport: { width: 2100, height: 800 } });
  await page.setContent(`
    <style>
      main { display: flex; gap: 20px; padding: 20px; background: white; }
      img { flex: 1; min-width: 0; border: 1px solid lightgray; border-radius: 24px; }
    </style>
    <main>${screens.map((screen) => `<img src="data:image/png;base64,${screen.toString('base64')}">`).join('')}</main>`);
  await page.getByRole('main').screenshot({ path: STRIP, quality: 88 });
}

main();
