import { inScript } from 'app/platform/web-page/inScript';
import { originOf } from 'app/services/http/originOf';
import md5 from 'blueimp-md5';
import { OWN_SITES } from './urlHostnameIsValid';

const VISITOR = 'visitor';
/** Where a page's storage tells whose it is. */
export const READER_KEY = 'velmori:reader';

/**
 * A phone keeps what pages store, such as the talk with the assistant, and no sign-out of the app reaches it. So a page
 * of ours begins with this script: where somebody else has been, or nobody knows who, it forgets all and loads anew.
 * What a visitor has done goes along into their account. Other people's pages are left alone, but for one at `address`.
 */
export function forgetOthers(userId: string | undefined, address = ''): string {
  const sites = [...OWN_SITES, address].map(originOf);
  const reader = userId ? md5(userId) : VISITOR;
  return `(async () => {
  const KEY = ${inScript(READER_KEY)};
  // A phone may run this twice in one page.
  if (!${inScript(sites)}.includes(location.origin) || window[KEY]) return;
  window[KEY] = true;
  // Whoever loads a page anew has already been here, even if the page itself empties its storage at each load.
  const isReload = performance.navigation?.type === 1;
  if (isReload || ${inScript([reader, VISITOR])}.includes(localStorage.getItem(KEY))) {
    localStorage.setItem(KEY, ${inScript(reader)});
    return;
  }
  const hadItems = localStorage.length > 0;
  localStorage.clear();
  sessionStorage.clear();
  const databases = (await window.indexedDB?.databases?.()) ?? [];
  await Promise.all(databases.map(({ name }) => new Promise((done) => {
    const deletion = indexedDB.deleteDatabase(name);
    // One that the page has opened meanwhile goes with the page.
    deletion.onsuccess = deletion.onerror = deletion.onblocked = done;
  })));
  // Not before: a page that is left meanwhile has to begin again.
  localStorage.setItem(KEY, ${inScript(reader)});
  if (hadItems || databases.length > 0) location.reload();
})().catch(() => {}); true;`;
}
