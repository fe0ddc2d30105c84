import { storage } from 'app/platform/storage';
import { parseJson } from 'app/utils/parseJson';

// With this prefix it outlives a sign-out, or the next person would be led to where the tap leads.
const KEY = 'persist:seen-taps';
const MOST = 20;

let seen: Promise<unknown[]> | undefined;

async function load(): Promise<unknown[]> {
  const taps = parseJson(await storage.get(KEY).catch(() => null));
  return Array.isArray(taps) ? taps : [];
}

/**
 * Whether it comes for the first time. The tap that opened the app may come twice, and once more days later: Android
 * restores an app that it has ended with the intent that once opened it.
 */
export async function isNewTap(tap: string): Promise<boolean> {
  seen ??= load();
  const taps = await seen;
  if (taps.includes(tap)) return false;
  taps.push(tap);
  storage.set(KEY, JSON.stringify(taps.slice(-MOST))).catch(() => {});
  return true;
}
