import { MaybeScrollView } from 'app/components/maybe-scroll-view/MaybeScrollView';
import type { IImageProps } from 'app/platform/Image';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { VelmoriImage } from 'mobile-ui/image/VelmoriImage';
import { Text } from 'mobile-ui/typography/Text';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

export interface IActionAlertContentProps {
  title?: string;
  body?: string;
  /** An address, or an imported picture. */
  imageUrl?: string | number;
  imagePosition?: 'top' | 'middle' | 'bottom';
  imageResizeMode?: IImageProps['resizeMode'];
  middleComponent?: ReactNode;
  imageContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  scrollViewStyles?: StyleProp<ViewStyle>;
}

export function ActionAlertContent(props: IActionAlertContentProps) {
  const { title, body, imageUrl, imagePosition = 'middle', imageResizeMode = 'cover' } = props;

  const picture = imageUrl ? (
    <View style={[styles.pictureBox, props.imageContainerStyle]}>
      <VelmoriImage
        source={typeof imageUrl === 'string' ? { uri: imageUrl } : imageUrl}
        resizeMode={imageResizeMode}
        style={styles.picture}
      />
    </View>
  ) : null;

  return (
    <MaybeScrollView
      showBottomShadow
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, props.scrollViewStyles]}
    >
      {imagePosition === 'top' && picture}
      {title ? (
        <Text.Headline3 role="heading" align="center" style={[styles.text, props.titleStyle]}>
          {title}
        </Text.Headline3>
      ) : null}
      {body ? (
        <Text.Body1 size={17} align="center" color={Color.Text.MediumGray} style={styles.text}>
          {body}
        </Text.Body1>
      ) : null}
      {imagePosition === 'middle' && picture}
      {props.middleComponent}
    </MaybeScrollView>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingHorizontal: unit(5) },
  text: { marginBottom: unit(2) },
  pictureBox: { width: unit(24), height: unit(18), marginBottom: unit(2) },
  picture: { width: '100%', height: '100%' },
});
