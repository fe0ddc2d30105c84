import { useTranslation } from 'app/config/translations/useTranslation';
import { Color } from 'mobile-ui/colors/Color';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Animated, StyleSheet, View } from 'react-native';

interface IBottomCalendarStripProps {
  /** 1 while the sheet is down, 0 while it is up. */
  position: Animated.Value;
  onPress: () => void;
}

export function BottomCalendarStrip({ position, onPress }: IBottomCalendarStripProps) {
  const t = useTranslation('CALENDAR');
  const rotate = position.interpolate({ inputRange: [0, 1], outputRange: ['3.15rad', '0rad'] });

  return (
    <View style={styles.strip}>
      {/* Takes the presses beside the arrow. Keyboards and screen readers need only the arrow. */}
      <Touchable aria-hidden tabIndex={-1} activeOpacity={1} style={StyleSheet.absoluteFill} onPress={onPress} />
      <Touchable accessibilityLabel={t('CLOSE')} behavior="opacity" activeOpacity={0.4} hitSlop={30} onPress={onPress}>
        <Animated.View style={{ transform: [{ rotate }] }}>
          <Icon name={IconName.TopAngle} size={26} color={Color.Text.SoftGray} />
        </Animated.View>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({ strip: { alignItems: 'center', paddingTop: 5, paddingBottom: 3 } });
