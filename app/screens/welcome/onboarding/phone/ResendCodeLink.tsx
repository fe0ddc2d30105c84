import { signUpStepStyles } from 'app/components/step-layout/signUpStepStyles';
import { I18n } from 'app/config/translations/I18n';
import { useColor } from 'mobile-ui/colors/useColor';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { ActivityIndicator, StyleSheet } from 'react-native';

interface IResendCodeLinkProps {
  onPress: () => unknown;
  disabled?: boolean;
  isSending?: boolean;
  label?: string;
}

export function ResendCodeLink({
  onPress,
  disabled,
  isSending,
  label = I18n.t('WELCOME.PHONE.PHONE_CODE.RESEND_BTN'),
}: IResendCodeLinkProps) {
  const colors = useColor();
  const color = disabled ? colors.Text.SoftGray : colors.Primary;

  return (
    <Touchable
      behavior="opacity"
      onPress={onPress}
      disabled={disabled}
      aria-busy={isSending}
      accessibilityLabel={label}
      testID={label}
      style={[signUpStepStyles.row, styles.link]}
    >
      <Text.Button2 color={color}>{label}</Text.Button2>
      <Icon name={IconName.RightAngle} size={unit(2.2)} color={color} />
      {isSending && <ActivityIndicator size="small" color={colors.Primary} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start', minHeight: MIN_TOUCH_SIZE, gap: unit(0.5) } });
