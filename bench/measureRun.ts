import type { Browser } from '@playwright/test';
import { NotificationFeedTestIDS } from 'app/screens/notification-feed/NotificationFeedTestIDS';
import { openPhone, type Phone, type Subject } from './openPhone';

const WELCOME = '[data-testid="Já tenho conta"]';
/** A widget of the first screenful; in the empty app, the one thing that its home holds. */
const HOME = '[data-testid="widget-mood"], [data-testid="Notificações"]';
const TOUR = [/^Conversas/, /^Buscar/, /^Perfil/, /^Início/];
const SETTLE_MS = 700;
const FRAME_MS = 1000 / 60;
const SWIPES = [-600, -600, -600, 600, 600, 600];

export type Figures = Awaited<ReturnType<typeof measureRun>>;

/** A first visit; then an opening with a stored session, a tour of the tabs and a scroll through the feed. */
export async function measureRun(browser: Browser, subject: Subject) {
  const newcomer = await openPhone(browser, { url: subject.url });
  const welcome = await openUntil(newcomer, WELCOME);
  await newcomer.page.context().close();

  const phone = await openPhone(browser, subject);
  const home = await openUntil(phone, HOME);
  const memoryMb = await tourTabs(phone);
  const droppedFrames = await scrollFeed(phone);
  await phone.page.context().close();

  return { scriptKb: welcome.scriptKb, welcomeMs: welcome.ms, homeMs: home.ms, memoryMb, droppedFrames };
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

/** Answers the megabytes of script memory that are still in use afterwards. */
async function tourTabs({ page, devTools }: Phone): Promise<number> {
  for (const name of TOUR) {
    await page.getByRole('tab', { name }).click();
    await page.waitForTimeout(SETTLE_MS);
  }
  await devTools.send('HeapProfiler.collectGarbage');
  return (await devTools.send('Runtime.getHeapUsage')).usedSize / 1e6;
}

/** Swipes down the feed and back, and answers how many of sixty frames a second did not come. */
async function scrollFeed({ page, devTools }: Phone): Promise<number> {
  await page.getByRole('button', { name: /^Notificações/ }).click();
  await page.getByTestId(NotificationFeedTestIDS.FeedItem).first().hover();
  await page.waitForTimeout(SETTLE_MS);

  const recording = await page.getByTestId(NotificationFeedTestIDS.List).evaluateHandle((list) => {
    const seen = { frames: [] as number[], furthest: 0 };
    function onFrame(time: number) {
      seen.frames.push(time);
      requestAnimationFrame(onFrame);
    }
    requestAnimationFrame(onFrame);
    list.addEventListener('scroll', () => {
      seen.furthest = Math.max(seen.furthest, list.scrollTop);
    });
    return seen;
  });
  for (const yDistance of SWIPES) {
    const gesture = { x: 200, y: 400, yDistance, speed: 1500 };
    await devTools.send('Input.synthesizeScrollGesture', { ...gesture, gestureSourceType: 'mouse' });
  }

  const { frames, furthest } = await recording.jsonValue();
  if (furthest === 0) throw new Error('The feed did not scroll');
  const dueFrames = Math.round((Math.max(...frames) - Math.min(...frames)) / FRAME_MS) + 1;
  return Math.max(0, dueFrames - frames.length);
}
