import type { Page } from '@playwright/test';
import type { NotificationCenter } from 'app/platform/local-notifications/notificationCenterStorage';

const CENTER_KEY = 'velmori.notification-center';

/** Calls a switch of a door's local version, such as `steer(page, 'incomingLinks', 'deliver', link)`. */
export function steer(page: Page, door: string, action: string, ...args: unknown[]): Promise<unknown> {
  return page.evaluate((call) => Reflect.get(globalThis, 'velmori')[call.door][call.action](...call.args), {
    door,
    action,
    args,
  });
}

/** Sends the app to the background for as long as `meanwhile` takes. A browser without a window never does. */
export async function whileAway(page: Page, meanwhile: () => Promise<unknown>): Promise<void> {
  await page.evaluate(() => dispatchEvent(new Event('pagehide')));
  await meanwhile();
  await page.evaluate(() => dispatchEvent(new Event('pageshow')));
}

/** Call it before the app is opened. Sets the phone's notifications and permission; later changes outlive a reload. */
export async function setUpNotifications(page: Page, center: Partial<NotificationCenter>): Promise<void> {
  await page.addInitScript(
    ({ key, given }) => {
      if (localStorage.getItem(key)) return;
      localStorage.setItem(key, JSON.stringify({ permission: 'granted', pending: [], channels: [], ...given }));
    },
    { key: CENTER_KEY, given: center },
  );
}

export function pendingReminders(page: Page): Promise<NotificationCenter['pending']> {
  return page.evaluate((key) => JSON.parse(localStorage.getItem(key) ?? '{}').pending ?? [], CENTER_KEY);
}
