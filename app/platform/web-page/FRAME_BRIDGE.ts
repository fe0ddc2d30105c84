/** What a page in a frame tells the app around it. */
export type FrameNote =
  { bridge: 'arrived'; url: string } | { bridge: 'message'; text: string } | { bridge: 'link'; url: string };

export type FrameOrder = { bridge: 'run'; script: string } | { bridge: 'go'; url: string };

/**
 * Gives a page in a browser's frame what a phone's web view gives it. The door puts this into pages given as text,
 * and the local service into its own. It obeys only an app on the same host, and does nothing on a phone.
 */
export const FRAME_BRIDGE = `<script>(() => {
  const app = location.ancestorOrigins?.[0] ?? (document.referrer && new URL(document.referrer).origin);
  if (parent === window || !app || new URL(app).hostname !== new URL(origin).hostname) return;
  const tell = (note) => parent.postMessage(note, app);
  window.ReactNativeWebView = { postMessage: (text) => tell({ bridge: 'message', text: String(text) }) };
  addEventListener('message', ({ source, data }) => {
    if (source === parent && data?.bridge === 'run') (0, eval)(data.script);
    if (source === parent && data?.bridge === 'go') location.assign(data.url);
  });
  addEventListener('click', (event) => {
    const link = event.target.closest?.('a[href]:not([href^="#"])');
    if (!link || event.defaultPrevented) return;
    event.preventDefault();
    tell({ bridge: 'link', url: link.href });
  });
  tell({ bridge: 'arrived', url: location.href });
})()</script>`;
