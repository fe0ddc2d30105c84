import { expect, type Locator, type Page } from '@playwright/test';

interface IDragOptions {
  /** Small steps make the drag slow, so that its distance decides and not its speed. */
  step?: number;
  /** Happens before the finger is lifted. */
  beforeRelease?: () => Promise<void>;
}

/** A finger that goes down the page. */
export async function dragDown(
  page: Page,
  from: { x: number; y: number },
  distance: number,
  { step = 5, beforeRelease }: IDragOptions = {},
): Promise<void> {
  const browser = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...ways: number[]) =>
    browser.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: ways.map((way) => ({ x: from.x, y: from.y + way })),
    });

  await touch('touchStart', 0);
  for (let way = step; way <= distance; way += step) await touch('touchMove', way);
  await beforeRelease?.();
  await touch('touchEnd');
}

/** Pulls a list until it has asked for `path` anew: a toast or a screen that is leaving may take the first touch. */
export async function pullDown(list: Locator, path: string): Promise<void> {
  const page = list.page();
  let hasLoaded = false;
  page.on('request', (request) => {
    hasLoaded ||= request.url().includes(path);
  });
  await expect(async () => {
    if (hasLoaded) return;
    await list.evaluate((element) => element.scrollTo(0, 0));
    await dragDown(page, { x: 200, y: 200 }, 240, { step: 240 });
    await expect.poll(() => hasLoaded, { timeout: 2000 }).toBe(true);
  }).toPass();
}
