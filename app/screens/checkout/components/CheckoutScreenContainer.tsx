import { useBackKey } from 'app/hooks/useBackKey';
import { os } from 'app/platform/os';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { KeyboardSafeView } from 'mobile-ui/keyboard/KeyboardSafeView';
import { LoadingOverlay } from 'mobile-ui/loading/LoadingOverlay';
import type { INavBarProps } from 'mobile-ui/nav-bar/INavBarProps';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

type BarProps = Pick<
  INavBarProps,
  'title' | 'iconBackButton' | 'onPressGoBack' | 'rightButtons' | 'editable' | 'themeColor'
>;

interface ICheckoutScreenContainerProps extends BarProps {
  /** Covers the whole screen and takes its touches. */
  isLoading?: boolean;
  /** The style of the content that scrolls. */
  containerStyle?: StyleProp<ViewStyle>;
  scrollEnabled?: boolean;
  /** Stays in place below the content. */
  floatingFooter?: ReactNode;
  avoidKeyboard?: boolean;
  avoidKeyboardBehavior?: 'padding' | 'height' | 'position';
  testID?: string;
  children?: ReactNode;
}

const BOTTOM = ['bottom'] as const;

/** The frame of every checkout screen. The phone's back key does what the bar's button does. */
export function CheckoutScreenContainer({
  isLoading = false,
  containerStyle,
  scrollEnabled = true,
  floatingFooter,
  avoidKeyboard = false,
  avoidKeyboardBehavior = os.name === 'ios' ? 'padding' : 'height',
  themeColor = 'light',
  testID = 'CheckoutScreenContainer',
  children,
  ...bar
}: ICheckoutScreenContainerProps) {
  useBackKey(() => {
    if (!isLoading) bar.onPressGoBack?.();
    return isLoading || bar.onPressGoBack !== undefined;
  });

  const frame = (
    <View style={styles.frame} testID={testID}>
      <NavBar {...bar} themeColor={themeColor} testID={`${testID}-navbar`} />
      <ScrollView
        scrollEnabled={scrollEnabled}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.padded, containerStyle]}
        testID={`${testID}-scroll-container`}
      >
        {children}
        {!floatingFooter && <SafeAreaView edges={BOTTOM} />}
      </ScrollView>
      {floatingFooter ? (
        <SafeAreaView edges={BOTTOM} style={styles.padded} testID={`${testID}-footer-container`}>
          {floatingFooter}
        </SafeAreaView>
      ) : null}
      <LoadingOverlay hidden={!isLoading} testID={`${testID}-loading-overlay`} />
    </View>
  );

  if (!avoidKeyboard) return frame;
  return (
    <KeyboardSafeView behavior={avoidKeyboardBehavior} style={styles.frame} testID={`${testID}-avoid-keyboard`}>
      {frame}
    </KeyboardSafeView>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: Color.Background[200] },
  padded: { paddingVertical: unit(2), paddingHorizontal: unit(1.5) },
});
