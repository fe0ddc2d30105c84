import type { LibraryContent } from 'app/services/content/LibraryContent';
import { createContext, useContext } from 'react';
import type { Animated } from 'react-native';

/** The least height of the header over the cover. */
export const defaultImageHeight = 220;

interface LandingState {
  content: LibraryContent;
  /** Follows the scroll on the native side. */
  scrollY: Animated.Value;
  /** The same offset as a number, at most every 300 ms. */
  scrollPosition: number;
  /** The height of the header, which grows with its texts. */
  blockHeight: number;
  setBlockHeight: (height: number) => void;
}

/** What the pieces of a landing draw: the same for a single content and for a journey. */
export const ContentContext = createContext<LandingState | undefined>(undefined);

export function useLanding(): LandingState {
  const landing = useContext(ContentContext);
  if (!landing) throw new Error('useLanding should be used inside a Landing');
  return landing;
}
