import { useTranslation } from 'app/config/translations/useTranslation';
import { Image } from 'app/platform/Image';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import picture from './assets/growing.svg';

export function ComingSoonNotice({ message }: { message?: string }) {
  const t = useTranslation('COMING_SOON');
  return (
    <View style={styles.notice}>
      <Image source={picture} resizeMode="contain" style={styles.picture} />
      <Text.Headline2 align="center">{t('TITLE')}</Text.Headline2>
      <Text.Body1 align="center" color={Color.Text.MediumGray} style={styles.message}>
        {message ?? t('MESSAGE')}
      </Text.Body1>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: unit(1), paddingVertical: unit(2) },
  // On a small phone the picture gives way, so that the words stay in sight.
  picture: { flexGrow: 1, width: unit(30), height: unit(12), maxHeight: unit(23), marginBottom: unit(2) },
  // Room for three lines keeps the picture in one place from tab to tab.
  message: { maxWidth: unit(38), minHeight: unit(9) },
});
