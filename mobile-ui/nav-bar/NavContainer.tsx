import { os } from 'app/platform/os';
import { LightThemeColors } from 'mobile-ui/colors/Color';
import { GrayColors } from 'mobile-ui/colors/palette';
import { useToastsBelow } from 'mobile-ui/corvel/toast/useToastsBelow';
import { unit } from 'mobile-ui/grid/unit';
import { getShadow } from 'mobile-ui/legacy/getShadow';
import { ShadowSize } from 'mobile-ui/legacy/ShadowSize';
import { useLabelLines } from 'mobile-ui/responsive/useLabelLines';
import type { ReactNode } from 'react';
import { type LayoutChangeEvent, StatusBar, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { APP_BAR_HEIGHT } from './APP_BAR_HEIGHT';
import type { INavFrameProps, INavStatusBar } from './INavBarProps';
import { navBarHeight } from './navBarHeight';
import { navBarInnerHeight } from './navBarInnerHeight';

interface INavContainerProps extends INavFrameProps {
  background?: string;
  statusBar?: INavStatusBar;
  /** Styles the inner row. */
  containerStyles?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

function shareHeight({ nativeEvent }: LayoutChangeEvent) {
  navBarHeight.current = nativeEvent.layout.height;
}

/** The frame of a navigation bar: the status-bar area, and one row of children under it. */
export function NavContainer({
  background = LightThemeColors.Primary,
  statusBar = { barStyle: 'light-content', translucent: true },
  showShadow,
  showBorderBottom,
  isModal,
  containerStyles,
  useSafeArea: keepsSafeArea = true,
  disableStatusBar,
  testID = 'NavContainer',
  children,
}: INavContainerProps) {
  const insets = useSafeAreaInsets();
  const isAndroid = os.name === 'android';
  const paddingTop = Math.max(keepsSafeArea ? insets.top : 0, unit(2));
  const onLayout = useToastsBelow(shareHeight);
  const growsWithTitle = useLabelLines() > 1;

  return (
    <View
      testID={testID}
      onLayout={onLayout}
      style={[
        styles.frame,
        { paddingTop, backgroundColor: background },
        showShadow && isAndroid && getShadow(ShadowSize.M),
        showBorderBottom && styles.border,
      ]}
    >
      {!disableStatusBar && (
        <StatusBar barStyle={statusBar.barStyle} translucent={isAndroid && statusBar.translucent} />
      )}
      <View
        testID={`${testID}-container`}
        style={[styles.row, isModal && styles.fixedRow, growsWithTitle && styles.growingRow, containerStyles]}
      >
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', minHeight: APP_BAR_HEIGHT, zIndex: 10 },
  border: { borderBottomWidth: 1, borderBottomColor: GrayColors.light[200] },
  row: {
    width: '100%',
    minHeight: navBarInnerHeight,
    flexBasis: navBarInnerHeight,
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  fixedRow: { height: navBarInnerHeight },
  growingRow: { flexBasis: 'auto', height: 'auto' },
});
