import { setTimeout } from 'node:timers/promises';
import { test as base, expect, type Page } from '@playwright/test';
import type { RecordedCall } from 'app/platform/recorder';
import { ControlClient } from 'local-service/control/ControlClient';
import { onFreePorts } from 'local-service/ports/onFreePorts';
import { HOUR_MS, MINUTE_MS } from 'local-service/rules/durations';
import { startLocalService } from 'local-service/startLocalService';
import { findBrowser } from '../../scripts/lib/findBrowser.mjs';

interface ITestFixtures {
  service: ControlClient;
  /** Uncaught errors of the test's pages. Any that are left at the end fail it: take out those that it expects. */
  pageErrors: Error[];
}

/**
 * On the full hour a free time that is on the screen passes, and at midnight "tomorrow" becomes today. So no test
 * begins in an hour's last minute.
 */
async function waitOutTheHour(): Promise<void> {
  const leftMs = HOUR_MS - (Date.now() % HOUR_MS);
  if (leftMs < MINUTE_MS) await setTimeout(leftMs + 100);
}

/** Each worker has a local service of its own, and each test finds it in its seeded state. */
export const test = base.extend<ITestFixtures, { serviceUrl: string }>({
  launchOptions: [
    async ({ launchOptions }, use) => use({ ...launchOptions, ...(await findBrowser()) }),
    { scope: 'worker' },
  ],

  serviceUrl: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads from this pattern which fixtures are needed.
    async ({}, use, { config }) => {
      const running = await onFreePorts((port) => startLocalService({ port, webBuild: config.metadata.webBuild }));
      await use(running.url);
      await running.stop();
    },
    { scope: 'worker', timeout: 120_000 },
  ],

  baseURL: ({ serviceUrl }, use) => use(serviceUrl),

  service: [
    async ({ serviceUrl }, use) => {
      const service = new ControlClient(serviceUrl);
      await waitOutTheHour();
      await service.reset();
      await use(service);
    },
    { auto: true, timeout: 2 * MINUTE_MS },
  ],

  pageErrors: [
    async ({ context }, use) => {
      const errors: Error[] = [];
      context.on('weberror', (event) => errors.push(event.error()));
      await use(errors);
      expect(
        errors.map((error) => error.stack || error.message),
        'uncaught errors in the page',
      ).toEqual([]);
    },
    { auto: true },
  ],
});

/** What the local version of a door has been told since the page loaded, oldest first. */
export function recorded(page: Page, door?: string): Promise<RecordedCall[]> {
  return page.evaluate((name) => Reflect.get(globalThis, 'velmori').recorded(name), door);
}
