import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import { Touchable, type TouchableProps } from 'mobile-ui/touchable/Touchable';
import { StyleSheet } from 'react-native';

interface IArrowProps extends TouchableProps {
  orientation?: 'down' | 'up';
  tintColor?: string;
}

const SYSTEM_BLUE = '#007AFF';
const REACH = { left: 10, right: 10 };

export function KeyboardNavigationAccessoryArrow({
  orientation = 'down',
  activeOpacity = 0.2,
  tintColor = SYSTEM_BLUE,
  style,
  ...props
}: IArrowProps) {
  const testID = props.testID ?? `KeyboardNavAccessoryArrow-${orientation}`;
  const isUp = orientation === 'up';
  return (
    <Touchable
      accessibilityLabel={mobileUITranslation(isUp ? 'KEYBOARD.PREVIOUS' : 'KEYBOARD.NEXT')}
      behavior="opacity"
      hitSlop={REACH}
      {...props}
      activeOpacity={activeOpacity}
      testID={testID}
      style={styles.area}
    >
      <Icon
        name={IconName.BottomAngle}
        size={unit(3.5)}
        color={tintColor}
        testID={`${testID}-icon`}
        style={[styles.area, style, isUp && styles.turned, props.disabled && { opacity: activeOpacity }]}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  area: { width: unit(4), height: '100%' },
  turned: { transform: [{ rotate: '180deg' }] },
});
