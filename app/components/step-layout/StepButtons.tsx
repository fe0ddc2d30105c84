import type { ButtonRadiusVariants } from 'mobile-ui/buttons/ButtonRadiusVariants';
import type { ButtonSizes } from 'mobile-ui/buttons/ButtonSizes';
import { ButtonVariants } from 'mobile-ui/buttons/ButtonVariants';
import { PrimaryButton } from 'mobile-ui/buttons/PrimaryButton';
import { useColor } from 'mobile-ui/colors/useColor';
import { unit } from 'mobile-ui/grid/unit';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { NEXT_BUTTON_TEST_ID } from './NEXT_BUTTON_TEST_ID';
import { signUpStepStyles } from './signUpStepStyles';

export interface IStepButtonsProps {
  /** There are no buttons at all unless both `onPress` and `btnText` are given. */
  onPress?: () => unknown;
  btnText?: string;
  loading?: boolean;
  disabled?: boolean;
  btnSize?: ButtonSizes;
  btnColor?: string;
  btnRadiusVariant?: ButtonRadiusVariants;
  btnStyle?: StyleProp<ViewStyle>;
  btnTextStyle?: StyleProp<TextStyle>;
  /** "dark" on a page of the brand colour. */
  themeColor?: 'light' | 'dark';
  nextButtonTestID?: string;
  secondaryBtnText?: string;
  onPressSecondary?: () => unknown;
  secondaryBtnStyle?: StyleProp<ViewStyle>;
  secondaryBtnTextStyle?: StyleProp<TextStyle>;
  secondaryDisabled?: boolean;
  secondaryButtonTestID?: string;
}

export function StepButtons(props: IStepButtonsProps) {
  const { onPress, btnText, secondaryBtnText, onPressSecondary, nextButtonTestID = NEXT_BUTTON_TEST_ID } = props;
  const primaryColor = useColor('Primary');
  if (!onPress || !btnText) return null;
  const hasSecondary = Boolean(secondaryBtnText && onPressSecondary);

  return (
    <View style={[signUpStepStyles.btnViewContent, styles.block, hasSecondary && styles.pair]}>
      {hasSecondary && (
        <Touchable
          behavior="opacity"
          onPress={onPressSecondary}
          disabled={props.secondaryDisabled}
          hitSlop={{ left: unit(2), top: unit(2), bottom: unit(2) }}
          accessibilityLabel={secondaryBtnText}
          testID={props.secondaryButtonTestID}
          style={[styles.secondary, props.secondaryBtnStyle]}
        >
          <Text.Body1 weight="600" color={primaryColor} style={props.secondaryBtnTextStyle}>
            {secondaryBtnText}
          </Text.Body1>
        </Touchable>
      )}
      <PrimaryButton
        text={btnText}
        onPress={onPress}
        loading={props.loading}
        disabled={props.disabled}
        size={props.btnSize}
        color={props.btnColor}
        radiusVariant={props.btnRadiusVariant}
        variant={props.themeColor === 'dark' ? ButtonVariants.Light : ButtonVariants.Dark}
        style={[styles.primary, hasSecondary && styles.besideSecondary, props.btnStyle]}
        textStyle={props.btnTextStyle}
        testID={nextButtonTestID}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', justifyContent: 'center', marginVertical: unit(1) },
  pair: { flexDirection: 'row', justifyContent: 'space-between', paddingLeft: unit(2.5) },
  secondary: {
    maxWidth: '40%',
    minHeight: MIN_TOUCH_SIZE,
    justifyContent: 'center',
    marginTop: unit(2),
    marginRight: unit(1),
  },
  primary: { width: '100%', maxWidth: unit(48), paddingHorizontal: 0 },
  besideSecondary: { width: '70%', flexShrink: 1 },
});
