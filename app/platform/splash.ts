import { record } from './recorder';

export interface Splash {
  /** Called while the bundle loads, or the phone hides the splash screen as soon as anything is drawn. */
  keepVisible(): void;
  hide(): void;
}

/** The browser has no splash screen. */
export const splash: Splash = {
  keepVisible: () => record('splash', 'keepVisible'),
  hide: () => record('splash', 'hide'),
};
