import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';

interface IFormErrorTextMessageProps {
  message?: string;
  color?: string;
  /** An error is read aloud as it appears; help is not. */
  isHelp?: boolean;
  nativeID?: string;
  testID?: string;
}

export function FormErrorTextMessage({
  message,
  color = Color.Semantic.Danger,
  isHelp,
  nativeID,
  testID,
}: IFormErrorTextMessageProps) {
  return (
    <View style={styles.line} testID={testID}>
      <Text.Caption
        id={nativeID}
        role={isHelp ? undefined : 'alert'}
        aria-live={isHelp ? undefined : 'polite'}
        weight="400"
        color={color}
      >
        {message}
      </Text.Caption>
    </View>
  );
}

const styles = StyleSheet.create({ line: { marginLeft: unit(2), marginTop: unit(0.5) } });
