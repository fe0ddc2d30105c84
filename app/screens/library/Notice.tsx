import { useAnnouncement } from 'app/hooks/useAnnouncement';
import { Image, type ImageSource } from 'app/platform/Image';
import { ButtonSizes } from 'mobile-ui/buttons/ButtonSizes';
import { ButtonVariants } from 'mobile-ui/buttons/ButtonVariants';
import { PrimaryButton } from 'mobile-ui/buttons/PrimaryButton';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';

interface INoticeProps {
  picture?: ImageSource;
  title?: string;
  message: string;
  action?: { text: string; onPress: () => void };
  testID?: string;
}

/** Shown instead of a list that is empty or could not be loaded. */
export function Notice({ picture, title, message, action, testID }: INoticeProps) {
  useAnnouncement(title, message);
  return (
    <View testID={testID} style={styles.notice}>
      {picture && <Image source={picture} resizeMode="contain" style={styles.picture} />}
      {title && (
        <Text.Headline4 role="heading" align="center">
          {title}
        </Text.Headline4>
      )}
      <Text.Body1 align="center" color={Color.Text.MediumGray}>
        {message}
      </Text.Body1>
      {action && <PrimaryButton {...action} size={ButtonSizes.M} variant={ButtonVariants.Dark} />}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: unit(2), padding: unit(4) },
  picture: { width: unit(28), height: unit(20), marginBottom: unit(1) },
});
