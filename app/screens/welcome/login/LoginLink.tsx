import { WebLink } from 'app/screens/welcome/WebLink';
import { Color } from 'mobile-ui/colors/Color';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { Text } from 'mobile-ui/typography/Text';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface ILoginLinkProps {
  text: string;
  url: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function LoginLink({ text, url, style, testID }: ILoginLinkProps) {
  return (
    <WebLink url={url} accessibilityLabel={text} style={[styles.link, style]} testID={testID}>
      <Text.Subhead color={Color.Primary} underline>
        {text}
      </Text.Subhead>
    </WebLink>
  );
}

const styles = StyleSheet.create({ link: { minHeight: MIN_TOUCH_SIZE, justifyContent: 'center' } });
