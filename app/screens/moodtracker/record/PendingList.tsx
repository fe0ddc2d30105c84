import { I18n } from 'app/config/translations/I18n';
import { ButtonSizes } from 'mobile-ui/buttons/ButtonSizes';
import { PrimaryButton } from 'mobile-ui/buttons/PrimaryButton';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

interface IPendingListProps {
  error: unknown;
  onRetry: () => void;
  testID?: string;
}

/** Shown on the purple ground while a list loads, or when it has failed to load. */
export function PendingList({ error, onRetry, testID }: IPendingListProps) {
  return (
    <View style={styles.frame} testID={testID}>
      {error ? (
        <>
          <Text.Body1 role="alert" align="center" color={Color.White}>
            {I18n.t('MOOD_TRACKER.LOAD_FAILED')}
          </Text.Body1>
          <PrimaryButton text={I18n.t('UTILS.RETRY_BUTTON')} size={ButtonSizes.L} onPress={onRetry} />
        </>
      ) : (
        <ActivityIndicator size="large" color={Color.White} aria-label={I18n.t('MOOD_TRACKER.LOADING')} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', gap: unit(3), marginTop: unit(10), paddingHorizontal: unit(4) },
});
