import { useIsFocused } from '@react-navigation/native';
import { useStableHandler } from 'app/hooks/useStableHandler';
import { useEffect, useRef } from 'react';
import type { ViewToken } from 'react-native';
import { useHasBeenInFront } from './useHasBeenInFront';
import { useViewableWidgets } from './useViewableWidgets';

/** Props for a list of cards. While the home is in front, `onView` gets all visible cards whenever these change. */
export function useCardViews<Card>(onView: (card: Card, position: number) => void) {
  const { viewabilityConfig, onWidgetsChanged } = useViewableWidgets();
  const isFocused = useIsFocused();
  const hasBeenInFront = useHasBeenInFront();
  const unreported = useRef<ViewToken<Card>[]>([]);

  const report = useStableHandler(({ viewableItems }: { viewableItems: ViewToken<Card>[] }) => {
    unreported.current = hasBeenInFront ? [] : viewableItems;
    // A covered screen may be laid out anew, which the list takes for a change of the visible cards.
    if (isFocused) onWidgetsChanged(viewableItems, onView);
  });
  useEffect(() => {
    if (hasBeenInFront) report({ viewableItems: unreported.current });
  }, [hasBeenInFront, report]);

  return { viewabilityConfig, onViewableItemsChanged: report };
}
