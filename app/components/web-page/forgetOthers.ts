import { inScript } from 'app/platform/web-page/inScript';
import { originOf } from 'app/services/http/originOf';
import md5 from 'blueimp-md5';

const VISITOR = 'visitor';
/** Where a page's storage tells whose it is. */
export const READER_KEY = 'velmori:reader';

/**
 * A phone keeps what pages store, such as the talk with the assistant, and no sign-out of the app reaches it. So a page
 * of ours begins with this script: where somebody else has been, or nobody knows who, it forgets all and loads anew.
 * What a visitor has done goes along into their account.
 */
export function forgetOthers(userId: string | undefined, address: string): string {
  const site = originOf(address);
  // Another one for each site, so that no two of them can tell that they have the same reader.
  const reader = userId ? md5(`${userId} ${site}`) : VISITOR;
  return `(async () => {
  if (location.origin !== ${inScript(site)}) return;
  const KEY = ${inScript(READER_KEY)};
  const former = localStorage.getItem(KEY);
  const isKnown = ${inScript([reader, VISITOR])}.includes(former);
  const hadItems = localStorage.length > 0;
  if (!isKnown) {
    localStorage.clear();
    sessionStorage.clear();
  }
  localStorage.setItem(KEY, ${inScript(reader)});
  if (isKnown) return;
  const databases = (await indexedDB.databases?.()) ?? [];
  await Promise.all(databases.map(({ name }) => new Promise((done) => {
    const deletion = indexedDB.deleteDatabase(name);
    // One that the page has opened meanwhile goes with the page.
    deletion.onsuccess = deletion.onerror = deletion.onblocked = done;
  })));
  if (hadItems || databases.length > 0) location.reload();
})().catch(() => {}); true;`;
}
