import { useTranslation } from 'app/config/translations/useTranslation';
import { LightThemeColors } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { hitSlopFor } from 'mobile-ui/touchable/hitSlopFor';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet } from 'react-native';

interface IB2BContentTermsProps {
  openTerms: () => void;
}

const LINE_HEIGHT = unit(2);

/** Says that going on accepts the company's terms. The whole sentence opens them: its link alone is too small. */
export function B2BContentTerms({ openTerms }: IB2BContentTermsProps) {
  const t = useTranslation('WELCOME.HOME.TERMS');
  return (
    <Touchable role="link" behavior="opacity" hitSlop={hitSlopFor(LINE_HEIGHT)} style={styles.line} onPress={openTerms}>
      <Text.Caption align="center" color={LightThemeColors.Text.MediumGray}>
        {t('YOU_AGREE_TEXT')}{' '}
        <Text.Caption underline color={LightThemeColors.Primary}>
          {t('TERMS_AND_SERVICES')}
        </Text.Caption>{' '}
        {t('YOUR_COMPANY')}
      </Text.Caption>
    </Touchable>
  );
}

const styles = StyleSheet.create({ line: { marginHorizontal: unit(2.5), marginVertical: unit(2) } });
