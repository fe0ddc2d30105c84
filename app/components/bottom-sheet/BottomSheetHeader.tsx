import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { StyleSheet, View } from 'react-native';
import type { IBottomSheetHeaderLook } from './IBottomSheetProps';

interface IBottomSheetHeaderProps extends IBottomSheetHeaderLook {
  onPress: () => void;
}

const GRAB_BAR_RADIUS = unit(2);

export function BottomSheetHeader({
  headerVariant = 'snap',
  headerStyles,
  headerButtonProps,
  headerSnapIconColor = Color.Border,
  headerSnapIconRadius = GRAB_BAR_RADIUS,
  headerCloseIconColor = Color.Text.MediumGray,
  onPress,
}: IBottomSheetHeaderProps) {
  const hasGrabBar = headerVariant === 'snap';
  return (
    <View style={[hasGrabBar ? styles.centred : styles.atStart, headerStyles]}>
      <Touchable
        accessibilityLabel={mobileUITranslation('CLOSE')}
        behavior="opacity"
        activeOpacity={0.4}
        hitSlop={30}
        style={styles.button}
        onPress={onPress}
        {...headerButtonProps}
      >
        {hasGrabBar ? (
          <View
            style={[styles.grabBar, { backgroundColor: headerSnapIconColor, borderRadius: headerSnapIconRadius }]}
          />
        ) : (
          <Icon name={IconName.Close} size={unit(3.5)} color={headerCloseIconColor} style={styles.close} />
        )}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  atStart: { alignItems: 'flex-start' },
  button: { padding: unit(1), paddingTop: unit(1) + 1, marginVertical: unit(0.5) },
  grabBar: { width: unit(4.5), height: unit(0.5) },
  close: { width: unit(3), height: unit(3), marginStart: unit(1), borderRadius: unit(1.5) },
});
