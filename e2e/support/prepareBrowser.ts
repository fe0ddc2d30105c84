import { findBrowser } from '../../scripts/lib/findBrowser.mjs';

/** Runs before the workers, which would otherwise all unpack the browser into the same place at once. */
export default async function prepareBrowser() {
  await findBrowser();
}
