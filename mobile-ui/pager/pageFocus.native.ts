import { AccessibilityInfo } from 'react-native';
import type { IPageFocus } from './pageFocus';

export const pageFocus: IPageFocus = {
  frameStyle: { overflow: 'hidden' },
  pageProps: {},
  moveInto: (page) => AccessibilityInfo.sendAccessibilityEvent(page, 'focus'),
};
