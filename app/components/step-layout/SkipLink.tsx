import { I18n } from 'app/config/translations/I18n';
import { useColor } from 'mobile-ui/colors/useColor';
import { unit } from 'mobile-ui/grid/unit';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { signUpStepStyles } from './signUpStepStyles';

interface ISkipLinkProps {
  text?: string;
  color?: string;
  onPress?: () => unknown;
  disabled?: boolean;
}

export function SkipLink({ text = I18n.t('UTILS.SKIP'), color, onPress, disabled }: ISkipLinkProps) {
  const primaryColor = useColor('Primary');
  return (
    <View style={[signUpStepStyles.btnViewContent, styles.block]}>
      <Touchable
        behavior="opacity"
        onPress={onPress}
        disabled={disabled}
        accessibilityLabel={text}
        testID={text}
        style={styles.link}
      >
        <Text.Button1 color={color ?? primaryColor}>{text}</Text.Button1>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', marginBottom: unit(1) },
  link: { minHeight: MIN_TOUCH_SIZE, justifyContent: 'center', paddingHorizontal: unit(2) },
});
