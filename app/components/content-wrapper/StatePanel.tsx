import { Image, type ImageSource } from 'app/platform/Image';
import { ButtonSizes } from 'mobile-ui/buttons/ButtonSizes';
import { ButtonVariants } from 'mobile-ui/buttons/ButtonVariants';
import { buttonSizesStyles } from 'mobile-ui/buttons/buttonSizesStyles';
import { PrimaryButton } from 'mobile-ui/buttons/PrimaryButton';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export interface IStatePanelProps {
  title: string;
  message: string;
  retryLabel: string;
  /** Without it there is no button. */
  retry?: () => unknown;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

const BUTTON_HEIGHT = buttonSizesStyles[ButtonSizes.L].minHeight;

/** The layout of `ErrorState` and `EmptyState`. Where room is short, the picture gives way. */
export function StatePanel({
  picture,
  title,
  message,
  retryLabel,
  retry,
  containerStyle,
  testID,
}: IStatePanelProps & { picture: ImageSource }) {
  // The app is drawn under the system's buttons, which would cover half of this one.
  const bottom = Math.max(unit(3), useSafeAreaInsets().bottom + unit(1));

  return (
    <View style={[styles.frame, retry && { paddingBottom: bottom + BUTTON_HEIGHT }, containerStyle]} testID={testID}>
      <View style={styles.column}>
        <Image source={picture} resizeMode="contain" style={styles.picture} />
        <Text.Headline1 role="heading" size={32} height={48} align="center" style={styles.title}>
          {title}
        </Text.Headline1>
        <Text.Body1 height={20} align="center" color={Color.Text.MediumGray} style={styles.message}>
          {message}
        </Text.Body1>
      </View>
      {retry && (
        <View style={[styles.strip, { bottom }]} testID="StatePanel.Retry">
          <PrimaryButton text={retryLabel} variant={ButtonVariants.Dark} size={ButtonSizes.L} onPress={retry} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  column: { flexShrink: 1, width: unit(40), maxWidth: '100%', alignItems: 'center' },
  picture: { flexShrink: 1, width: unit(30), height: unit(24), marginTop: unit(2) },
  title: { marginTop: unit(2), marginBottom: unit(1) },
  message: { marginBottom: unit(4) },
  strip: { position: 'absolute', width: '100%', paddingHorizontal: unit(2), alignItems: 'center' },
});
