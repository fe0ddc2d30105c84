/*
 * Draws a row of bulk actions that slides in and out at the bottom edge as `active` changes.
 * `useEditingSlide` supplies both the progress that moves the panel and the flag that decides
 * whether it is rendered. A press on an enabled entry passes its id to `onAction`; the panel knows
 * the selection only as a count.
 */
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Link } from 'mobile-ui/link/Link';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { BulkEditAction } from './BulkEditAction';
import { useEditingSlide } from './useEditingSlide';

interface IBulkEditActionsBottomPanelProps {
  active: boolean;
  actions?: readonly BulkEditAction[];
  selectedItemsCount: number;
  onAction: (id: string) => void;
  testID?: string;
}

const ROW_HEIGHT = unit(6.2);

export function BulkEditActionsBottomPanel({
  active,
  actions = [],
  selectedItemsCount,
  onAction,
  testID = 'BulkEditActionsBottomPanel',
}: IBulkEditActionsBottomPanelProps) {
  // The inset is part of the panel's own padding, so the background reaches down to the edge while
  // the actions stay above the inset.
  const paddingBottom = useSafeAreaInsets().bottom + unit(2);
  const { progress, isInSight } = useEditingSlide(active);
  if (!isInSight) return null;

  // At progress 0 the panel lies its whole height below the edge, at 1 it rests on it. With an
  // inset of 0 it travels unit(2) plus unit(6.2).
  const bottom = progress.interpolate({ inputRange: [0, 1], outputRange: [-(paddingBottom + ROW_HEIGHT), 0] });
  return (
    <Animated.View testID={testID} style={[styles.panel, { paddingBottom, bottom }]}>
      <View role="toolbar" testID={`${testID}-actions`} style={styles.actions}>
        {actions.map(({ id, label, enabled = true, requiresSelection = true }) => {
          // The panel can be in sight while `active` is false, so `active` is checked here too.
          // With the default flags a count of 0 disables an entry; `requiresSelection: false`
          // lifts that condition.
          const isEnabled = active && enabled && (!requiresSelection || selectedItemsCount > 0);
          return (
            <View key={id} testID={`${testID}-action-${id}`} style={!isEnabled && styles.dimmed}>
              <Link
                role="button"
                size={16}
                disabled={!isEnabled}
                aria-disabled={!isEnabled}
                testID={`${testID}-action-${id}-link`}
                style={styles.link}
                onPress={() => isEnabled && onAction(id)}
              >
                {label}
              </Link>
            </View>
          );
        })}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 9999,
    backgroundColor: Color.Background.White,
    ...Color.Shadows.Box,
    shadowRadius: 8.3,
  },
  actions: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  dimmed: { opacity: 0.5 },
  // The padding belongs to the link, so that all of it can be pressed.
  link: { paddingHorizontal: unit(2), paddingVertical: unit(1.75), outlineColor: Color.Primary, outlineOffset: -2 },
});
