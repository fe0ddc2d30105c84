import { useTranslation } from 'app/config/translations/useTranslation';
import { WebLink } from 'app/screens/welcome/WebLink';
import { Color } from 'mobile-ui/colors/Color';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { Text } from 'mobile-ui/typography/Text';
import { type Insets, StyleSheet, View } from 'react-native';

const LINE_HEIGHT = 20;
// The links lie one above the other, so the touch area of each extends away from the other.
const REACH = MIN_TOUCH_SIZE - LINE_HEIGHT;

export function TermsLine() {
  const t = useTranslation('WELCOME.HOME.TERMS');
  return (
    <View style={styles.terms}>
      <View style={styles.line}>
        <Words text={`${t('YOU_AGREE_TEXT')} `} />
        <TermsLink text={t('TERMS_OF_USE')} url={t('TERMS_URL')} hitSlop={{ top: REACH }} />
        <Words text={` ${t('AND')}`} />
      </View>
      <TermsLink text={t('PRIVACY_POLICY')} url={t('PRIVACY_POLICY_URL')} hitSlop={{ bottom: REACH }} />
    </View>
  );
}

function TermsLink({ text, url, hitSlop }: { text: string; url: string; hitSlop: Insets }) {
  return (
    <WebLink url={url} accessibilityLabel={text} hitSlop={hitSlop} style={styles.link}>
      <Words text={text} underline />
    </WebLink>
  );
}

function Words({ text, underline }: { text: string; underline?: boolean }) {
  return (
    <Text.Caption color={Color.White} height={LINE_HEIGHT} underline={underline}>
      {text}
    </Text.Caption>
  );
}

const styles = StyleSheet.create({
  terms: { alignItems: 'center', paddingVertical: REACH },
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  link: { outlineColor: Color.White },
});
