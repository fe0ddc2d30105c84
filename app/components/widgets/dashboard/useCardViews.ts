import { useIsFocused } from '@react-navigation/native';
import { useStableHandler } from 'app/hooks/useStableHandler';
import { useEffect, useRef } from 'react';
import type { ViewToken } from 'react-native';
import { useHasBeenInFront } from './useHasBeenInFront';
import { useViewableWidgets } from './useViewableWidgets';

/** Spread over a list of cards: reports all that are in sight whenever those change, while the home itself is seen. */
export function useCardViews<Card>(onView: (card: Card, position: number) => void) {
  const { viewabilityConfig, onWidgetsChanged } = useViewableWidgets();
  const isFocused = useIsFocused();
  const hasBeenInFront = useHasBeenInFront();
  const unreported = useRef<ViewToken<Card>[]>([]);

  const report = useStableHandler(({ viewableItems }: { viewableItems: ViewToken<Card>[] }) => {
    unreported.current = hasBeenInFront ? [] : viewableItems;
    // A covered screen may be laid out anew, which the list takes for a change of sight.
    if (isFocused) onWidgetsChanged(viewableItems, onView);
  });
  useEffect(() => {
    if (hasBeenInFront) report({ viewableItems: unreported.current });
  }, [hasBeenInFront, report]);

  return { viewabilityConfig, onViewableItemsChanged: report };
}
