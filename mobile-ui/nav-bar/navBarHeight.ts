import { navBarInnerHeight } from './navBarInnerHeight';

/** The full height of the bar that was laid out last. Read it when it is needed: a change redraws nothing. */
export const navBarHeight = {
  total: navBarInnerHeight,
  get current() {
    return this.total;
  },
  set current(height: number) {
    this.total = height;
  },
};
