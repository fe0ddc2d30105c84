import { os } from 'app/platform/os';
import { Color } from 'mobile-ui/colors/Color';
import { STATUS_BAR_HEIGHT } from 'mobile-ui/legacy/deviceValues';
import { FONT_STYLES } from 'mobile-ui/legacy/FONT_STYLES';
import { VIEWPORT_X_MARGIN } from 'mobile-ui/legacy/measures';
import { StyleSheet } from 'react-native';
import { APP_BAR_HEIGHT } from './APP_BAR_HEIGHT';
import { NAV_BAR_PADDING, NAV_BAR_SIZE } from './NAV_BAR_SIZE';

const row = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' } as const;
const cell = { height: '100%', justifyContent: 'center', paddingHorizontal: VIEWPORT_X_MARGIN } as const;

/** For a bar that a screen draws itself: icons, a title and icons in one row. */
export const navBarRowStyles = StyleSheet.create({
  container: { ...row, height: NAV_BAR_SIZE, paddingTop: NAV_BAR_PADDING },
  containerModal:
    os.name === 'ios'
      ? { ...row, height: NAV_BAR_SIZE, paddingTop: STATUS_BAR_HEIGHT }
      : { ...row, height: APP_BAR_HEIGHT },
  leftIcons: { height: '100%', flexBasis: 80, alignItems: 'flex-start' },
  rightIcons: {
    height: '100%',
    minWidth: 80,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
  },
  sideIconTouchArea: cell,
  titleContainer: { ...cell, flex: 1, alignItems: 'center' },
  title: {
    ...FONT_STYLES.navText.main,
    lineHeight: 48,
    color: Color.White,
    textAlign: 'center',
    textAlignVertical: 'center',
  },
});
