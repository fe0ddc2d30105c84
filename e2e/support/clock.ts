import type { Page } from '@playwright/test';
import type { ControlClient } from 'local-service/control/ControlClient';
import { dayAt } from 'local-service/data/dayAt';

/**
 * Lets time pass, in the app and on the servers alike, until a time of day so many days after the test began. Both
 * clocks run on from there. A test that starts with this meets the same free times at whatever hour it is run.
 */
export function clockOf(page: Page, service: ControlClient) {
  const beginning = new Date();
  let aheadMs = 0;

  return async function passTimeUntil(days: number, hour: number, minute = 0): Promise<void> {
    const target = Date.parse(dayAt(beginning, days, hour)) + minute * 60_000;
    const stepMs = target - Date.now() - aheadMs;
    aheadMs += stepMs;
    await service.moveClock(stepMs / 60_000);
    await page.clock.setSystemTime(target);
  };
}
