import type { Browser } from '@playwright/test';
import { openPhone, type Phone, type Subject } from './openPhone';

const WELCOME = '[data-testid="Já tenho conta"]';
/** A widget of the first screenful; in the empty app, the one thing that its home holds. */
const HOME = '[data-testid="widget-mood"], [data-testid="Empty home"]';

export type Figures = Awaited<ReturnType<typeof measureRun>>;

/** A first visit, then an opening with a stored session. */
export async function measureRun(browser: Browser, subject: Subject) {
  const newcomer = await openPhone(browser, { url: subject.url });
  const welcome = await openUntil(newcomer, WELCOME);
  await newcomer.page.context().close();

  const phone = await openPhone(browser, subject);
  const home = await openUntil(phone, HOME);
  await phone.page.context().close();

  return { scriptKb: welcome.scriptKb, welcomeMs: welcome.ms, homeMs: home.ms };
}

/** Opens the app and tells, by the page's own clock, when the element was first painted and could be pressed. */
async function openUntil({ page }: Phone, selector: string) {
  await page.addInitScript((awaited) => {
    const shownAt = new Promise((resolve) => {
      function look() {
        const element = document.querySelector(awaited);
        if (!element || element.closest('[inert], [aria-hidden="true"]')) requestAnimationFrame(look);
        else setTimeout(() => resolve(performance.now()));
      }
      look();
    });
    Object.assign(globalThis, { shownAt });
  }, selector);
  await page.goto('/', { waitUntil: 'commit' });
  // Asking seldom, since each question runs on the slowed processor too.
  await page.waitForFunction((awaited) => Boolean(document.querySelector(awaited)), selector, { polling: 500 });

  return page.evaluate(async () => {
    const ms: number = await Reflect.get(globalThis, 'shownAt');
    const bytes = (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter(({ initiatorType, startTime }) => initiatorType === 'script' && startTime < ms)
      .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0);
    return { ms, scriptKb: bytes / 1000 };
  });
}
