import { useTranslation } from 'app/config/translations/useTranslation';
import { LoadingSpinner } from 'mobile-ui/buttons/LoadingSpinner';
import { Color } from 'mobile-ui/colors/Color';
import { Button } from 'mobile-ui/corvel/Button';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The line beneath a page that takes long. The page goes on loading, unless the person asks for it anew. */
export function LatePageNotice({ onRetry }: { onRetry: () => void }) {
  const t = useTranslation('WEB_PAGE');
  const tUtils = useTranslation('UTILS');
  // Some pages reach down to the screen's edge, where Android's own buttons would cover this one.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.notice, { paddingBottom: bottom }]}>
      <LoadingSpinner size={unit(3)} color={Color.Primary} />
      <Text.Body2 role="alert" style={styles.text}>
        {t('LATE')}
      </Text.Body2>
      <Button size="lg" variant="ghost" text={tUtils('RETRY_BUTTON')} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: unit(1),
    paddingLeft: unit(2),
    backgroundColor: Color.Background[200],
  },
  // With large letters the button no longer fits beside the text, and goes below.
  text: { flex: 1, flexBasis: unit(20) },
});
