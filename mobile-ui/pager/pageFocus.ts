import type { View, ViewProps } from 'react-native';

export interface IPageFocus {
  frameStyle: object;
  pageProps: ViewProps;
  moveInto(page: View): void;
}

export const pageFocus: IPageFocus = {
  // A browser would scroll a frame with "hidden" overflow sideways, towards whatever takes the focus.
  frameStyle: { overflow: 'clip' },
  pageProps: { tabIndex: -1 },
  moveInto(page: unknown) {
    if (page instanceof HTMLElement && !page.contains(document.activeElement)) page.focus({ preventScroll: true });
  },
};
