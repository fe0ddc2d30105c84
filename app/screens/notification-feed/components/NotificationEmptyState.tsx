import emptyPicture from 'app/assets/images/empty.svg';
import failurePicture from 'app/assets/images/error.svg';
import { useTranslation } from 'app/config/translations/useTranslation';
import { Image } from 'app/platform/Image';
import { NotificationFeedTestIDS } from 'app/screens/notification-feed/NotificationFeedTestIDS';
import { ButtonRadiusVariants } from 'mobile-ui/buttons/ButtonRadiusVariants';
import { ButtonVariants } from 'mobile-ui/buttons/ButtonVariants';
import { PrimaryButton } from 'mobile-ui/buttons/PrimaryButton';
import { SecondaryButton } from 'mobile-ui/buttons/SecondaryButton';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';

interface INotificationEmptyStateProps {
  message: string;
  /** Given when the list is empty because it could not be loaded. */
  onRetry?: () => void;
  onOpenSettings: () => void;
}

const TEST_ID = NotificationFeedTestIDS.EmptyState;
const BUTTON_LOOK = { variant: ButtonVariants.Dark, radiusVariant: ButtonRadiusVariants.Rectangle };

export function NotificationEmptyState({ message, onRetry, onOpenSettings }: INotificationEmptyStateProps) {
  const t = useTranslation('NOTIFICATION_FEED');
  return (
    <View style={styles.frame} testID={TEST_ID}>
      <Image
        source={onRetry ? failurePicture : emptyPicture}
        resizeMode="contain"
        style={styles.picture}
        testID={`${TEST_ID}-img`}
      />
      <Text.Body1
        role={onRetry ? 'alert' : undefined}
        align="center"
        color={Color.Text.MediumGray}
        style={styles.message}
        testID={`${TEST_ID}-message`}
      >
        {message}
      </Text.Body1>
      {onRetry && <PrimaryButton {...BUTTON_LOOK} text={t('FAILURE.RETRY')} onPress={onRetry} />}
      <SecondaryButton
        {...BUTTON_LOOK}
        text={t('SETTINGS_BUTTON')}
        onPress={onOpenSettings}
        testID={`${TEST_ID}-button`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: unit(1.5), padding: unit(2) },
  picture: { width: unit(30), height: unit(23) },
  message: { maxWidth: unit(38), marginVertical: unit(1.5) },
});
