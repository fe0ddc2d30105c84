import type { Page, Route } from '@playwright/test';

/**
 * Meddles with the next request to an address and lets later ones through. Playwright's own `times: 1` stops
 * intercepting after it, and a request that the page sends at that very moment is now and then never answered.
 */
export async function routeOnce(page: Page, address: string, meddle: (route: Route) => Promise<void>): Promise<void> {
  let isUsed = false;
  await page.route(address, (route) => {
    if (isUsed) return route.fallback();
    isUsed = true;
    return meddle(route);
  });
}
