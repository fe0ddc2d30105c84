import { READER_KEY } from 'app/components/web-page/forgetOthers';
import type { WebPageHandle } from 'app/platform/web-page/IWebPageProps';
import { inScript } from 'app/platform/web-page/inScript';
import { useEffect, useRef } from 'react';

const CLEAR_CONVERSATION = `document.getElementById('clear-conversation')?.click(); true;`;
// READER_KEY says whose data the page holds. Without it the person's next talk would be deleted as somebody else's.
const RESET_SESSION = `for (const key of Object.keys(window.localStorage ?? {})) {
  if (key !== ${inScript(READER_KEY)}) localStorage.removeItem(key);
}
window.indexedDB?.databases?.().then((databases) => databases.forEach(({ name }) => indexedDB.deleteDatabase(name)));
true;`;

/** From a link a flag arrives as a text. */
const isSet = (flag: unknown) => Boolean(flag) && flag !== 'false';

/** Carries out each reset that the page's parameters ask for once, as soon as the page is there. */
export function useOrlinClearCache(params: { clearSession?: unknown; clearCache?: unknown }, hasPage: boolean) {
  const webViewRef = useRef<WebPageHandle>(null);
  const done = useRef({ session: false, cache: false });
  const mustClearSession = hasPage && isSet(params.clearSession);
  const mustClearCache = hasPage && isSet(params.clearCache);

  useEffect(() => {
    if (mustClearSession && !done.current.session) {
      done.current.session = true;
      webViewRef.current?.injectJavaScript(RESET_SESSION);
    }
    if (mustClearCache && !done.current.cache) {
      done.current.cache = true;
      webViewRef.current?.clearCache();
    }
  }, [mustClearSession, mustClearCache]);

  return { webViewRef, onClearOrlinConversation: () => webViewRef.current?.injectJavaScript(CLEAR_CONVERSATION) };
}
