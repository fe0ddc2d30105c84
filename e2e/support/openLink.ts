import type { Page } from '@playwright/test';
import { steer } from './phone';
import { expectRoute } from './signIn';

/** Hands the running app one of its own links, such as "chat?from=push", and waits for `route` if one is given. */
export async function openLink(page: Page, path: string, route?: string): Promise<void> {
  await steer(page, 'incomingLinks', 'deliver', `velmori://${path}`);
  if (route) await expectRoute(page, route);
}
