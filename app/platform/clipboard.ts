import { record } from './recorder';

export interface Clipboard {
  /** Tells whether the text is on the clipboard now. Never fails. */
  copy(text: string): Promise<boolean>;
}

export const clipboard: Clipboard = {
  async copy(text) {
    record('clipboard', 'copy', text);
    try {
      await navigator.clipboard.writeText(text);
      return true;
    } catch {
      return false;
    }
  },
};
