/*
 * Stacks the given toasts at the top of the screen, inside a portal. Its top edge follows two
 * stores outside React, the toasts' ceiling and the list of portal hosts, so it moves when a bar,
 * a banner or a sheet comes or goes.
 */
import { useColorMode } from 'mobile-ui/corvel/useColorMode';
import { useComponentTheme } from 'mobile-ui/corvel/useComponentTheme';
import { Portal } from 'mobile-ui/portal/Portal';
import { portals } from 'mobile-ui/portal/portals';
import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Toast } from './Toast';
import { toastCeiling } from './toastCeiling';
import type { IToast } from './toasts';

export function ToastStack({ shown }: { shown: IToast[] }) {
  const { alertContainer, containerMarginTop, spaceBetween } = useComponentTheme('Toast', useColorMode());
  const insets = useSafeAreaInsets();
  const ceiling = useSyncExternalStore(toastCeiling.subscribe, toastCeiling.get);
  // An open sheet begins where the screen's bar ends. A toast below the bar would hide its heading and close button.
  const isOverSheet = useSyncExternalStore(portals.subscribe, () => portals.getState().hosts.length > 1);
  // The larger of inset and ceiling counts, not their sum. With an inset of 47, a ceiling of 72
  // and a margin of 16 the top is 88; over a sheet it is 47 + 16 = 63.
  const top = Math.max(insets.top, isOverSheet ? 0 : ceiling) + containerMarginTop;
  return (
    <Portal>
      <View testID="toasts" style={[styles.stack, alertContainer, { top, gap: spaceBetween }]}>
        {shown.map((toast) => (
          <Toast key={toast.id} toast={toast} />
        ))}
      </View>
    </Portal>
  );
}

/**
 * With `box-none` the stack itself takes no touches, so the gaps between toasts leave the screen
 * below usable.
 */
const styles = StyleSheet.create({ stack: { position: 'absolute', zIndex: 1, pointerEvents: 'box-none' } });
