import { record } from './recorder';

export interface Orientation {
  lockPortrait(): void;
}

/** A page cannot lock the browser's window. */
export const orientation: Orientation = {
  lockPortrait: () => record('orientation', 'lockPortrait'),
};
