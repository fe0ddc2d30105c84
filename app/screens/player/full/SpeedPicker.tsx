import type { SpeedRateOption } from 'app/config/tables/DefaultSpeedRateOptions';
import { useTranslation } from 'app/config/translations/useTranslation';
import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { ButtonSizes } from 'mobile-ui/buttons/ButtonSizes';
import { ButtonVariants } from 'mobile-ui/buttons/ButtonVariants';
import { PrimaryButton } from 'mobile-ui/buttons/PrimaryButton';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { useScreenDimensions } from 'mobile-ui/responsive/useScreenDimensions';
import { Layer } from 'mobile-ui/sheet/Layer';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface ISpeedPickerProps {
  visible?: boolean;
  options: SpeedRateOption[];
  currentSpeed?: number;
  /** The picker stays open, so that the new speed can be heard and changed again. */
  onSpeedChange: (speed: number) => void;
  onDismiss: () => void;
}

export function SpeedPicker({ visible, ...props }: ISpeedPickerProps) {
  return visible ? <OpenPicker {...props} /> : null;
}

function OpenPicker({ options, currentSpeed = 1, onSpeedChange, onDismiss }: ISpeedPickerProps) {
  const t = useTranslation('CONTENT.SPEED_RATE');
  const { top, bottom } = useSafeAreaInsets();
  const translateY = useTransitionTo(0, { from: useScreenDimensions().height, duration: 300 });

  return (
    <Layer onBack={onDismiss}>
      <Animated.View
        role="dialog"
        aria-modal
        aria-label={t('MODAL_HEADER')}
        style={[
          styles.surface,
          { paddingTop: top + unit(8), paddingBottom: bottom + unit(4), transform: [{ translateY }] },
        ]}
      >
        <Text.Headline3 role="heading" color={Color.White}>
          {t('MODAL_HEADER')}
        </Text.Headline3>
        <ScrollView role="radiogroup" style={styles.list} contentContainerStyle={styles.rows}>
          {options.map(({ value, label, picker }) => (
            <Touchable
              key={label}
              testID={`item-touchable-${picker}`}
              role="radio"
              aria-checked={value === currentSpeed}
              accessibilityLabel={picker}
              behavior="opacity"
              style={styles.row}
              onPress={() => onSpeedChange(value)}
            >
              <View style={styles.mark}>
                {value === currentSpeed && <Icon name={IconName.Check} size={20} color={Color.White} />}
              </View>
              <Text.Body1 size={18} strong={value === currentSpeed} color={Color.White}>
                {picker}
              </Text.Body1>
              <View style={styles.mark} />
            </Touchable>
          ))}
        </ScrollView>
        <PrimaryButton
          testID="modal-close-button"
          text={t('MODAL_CLOSE_BUTTON')}
          size={ButtonSizes.L}
          variant={ButtonVariants.Light}
          onPress={onDismiss}
        />
      </Animated.View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  surface: { flex: 1, alignItems: 'center', gap: unit(2), backgroundColor: Color.withOpacity(0.96, 'Primary') },
  list: { alignSelf: 'stretch' },
  rows: { flexGrow: 1, justifyContent: 'center' },
  row: { minHeight: unit(7), flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  mark: { width: unit(4) },
});
