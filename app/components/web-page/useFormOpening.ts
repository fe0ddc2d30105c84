import { useEffect, useState } from 'react';

/** The form opens inside the page only after that has loaded. */
const FORM_OPENS_MS = 1000;

/** Whether a `TypeformEmbed` that is given `webview` has had the time to open its form. */
export function useFormOpening() {
  const [status, setStatus] = useState<'loading' | 'opening' | 'open'>('loading');

  useEffect(() => {
    if (status !== 'opening') return;
    const timer = setTimeout(() => setStatus('open'), FORM_OPENS_MS);
    return () => clearTimeout(timer);
  }, [status]);

  const webview = { onLoadStart: () => setStatus('loading'), onLoadEnd: () => setStatus('opening') };
  return { isOpen: status === 'open', webview };
}
