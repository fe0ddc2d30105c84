/*
 * Draws one toast from its record in the store and sees it through its life. It fades and slides
 * in, marks itself shown, waits out its duration and asks the store to dismiss it. Dismissal
 * merely sets `isLeaving`; the record is removed when the way out has ended at 0. The time of
 * showing is kept in the store, not here, since this view can mount anew.
 */
import { announce } from 'app/hooks/useAnnouncement';
import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { Alert } from 'mobile-ui/corvel/Alert';
import { baseTokens } from 'mobile-ui/corvel/tokens/baseTokens';
import { useColorMode } from 'mobile-ui/corvel/useColorMode';
import { useComponentTheme } from 'mobile-ui/corvel/useComponentTheme';
import { READ_BY_PARTS } from 'mobile-ui/layout/READ_BY_PARTS';
import { useEffect } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { type IToast, toasts } from './toasts';

export function Toast({ toast }: { toast: IToast }) {
  const theme = useComponentTheme('Toast', useColorMode());
  const { id, isLeaving, shownAt, status, title, body, dismissible, action } = toast;
  const duration = toast.duration ?? theme.displayDuration;
  // A toast that was shown before starts at 1, so a new mount does not play the entrance again.
  const presence = useTransitionTo(isLeaving ? 0 : 1, {
    ...theme.animation,
    from: shownAt === undefined ? 0 : 1,
    onEnd: (reached) => reached === 0 && toasts.remove(id),
  });
  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [-theme.containerHeight, 0] });

  useEffect(() => {
    // `markShown` sets `shownAt`, which runs this effect again; without this check the toast would
    // be announced over and over.
    if (shownAt !== undefined) return;
    toasts.markShown(id);
    announce(title, body);
  }, [id, shownAt, title, body]);

  useEffect(() => {
    if (shownAt === undefined || duration === 'permanent') return;
    // Counts from the first showing: with 5000 ms, a view that mounts anew after 4000 ms waits
    // another 1000. If the time is already over, the delay is negative and the timer fires at
    // once.
    const timer = setTimeout(() => toasts.dismiss(id), shownAt + duration - Date.now());
    return () => clearTimeout(timer);
  }, [id, shownAt, duration]);

  return (
    <Animated.View
      role="alert"
      {...READ_BY_PARTS}
      testID="toast"
      style={[{ opacity: presence, transform: [{ translateY }] }, isLeaving && styles.leaving]}
    >
      <Alert
        status={status}
        title={title}
        body={body}
        style={[styles.raised, { minHeight: theme.containerHeight }]}
        onPress={action}
        onClose={dismissible ? () => toasts.dismiss(id) : undefined}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  raised: { boxShadow: baseTokens.shadow[300] },
  leaving: { pointerEvents: 'none' },
});
