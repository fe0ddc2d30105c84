import { Platform, type ViewStyle } from 'react-native';

/** Keeps the browser from scrolling the page or selecting text under a dragging finger. */
export const DRAGGABLE = Platform.select({ web: { touchAction: 'none', userSelect: 'none' } as ViewStyle });
