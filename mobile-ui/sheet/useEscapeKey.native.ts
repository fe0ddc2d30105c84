/** Phones have the back key and the screen reader's escape gesture instead. */
export function useEscapeKey(_onEscape: () => unknown, _isEnabled = true): void {}
