/** iOS can tell of the keyboard before it moves; Android and the browser only afterwards. */
export interface IKeyboardOptions {
  useWillShow?: boolean;
  useWillHide?: boolean;
}

export interface IKeyboardHeight {
  read(): number;
  watch(listener: (height: number) => void, options: IKeyboardOptions): () => void;
}

// Less than this is the browser's own bar coming and going.
const LOWEST_KEYBOARD = 80;

function read() {
  const viewport = window.visualViewport;
  if (!viewport || viewport.scale > 1.01) return 0; // A pinch zoom is no keyboard.
  const covered = Math.round(window.innerHeight - viewport.height - viewport.offsetTop);
  return covered > LOWEST_KEYBOARD ? covered : 0;
}

/** How much of the page's foot the on-screen keyboard covers. */
export const keyboardHeight: IKeyboardHeight = {
  read,
  watch(listener) {
    const watching = new AbortController();
    for (const event of ['resize', 'scroll']) {
      window.visualViewport?.addEventListener(event, () => listener(read()), { signal: watching.signal });
    }
    return () => watching.abort();
  },
};
