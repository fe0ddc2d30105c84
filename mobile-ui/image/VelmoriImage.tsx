import { type IImageProps, Image, type ImageSource } from 'app/platform/Image';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { FadeInImage } from './FadeInImage';

interface IVelmoriImageProps extends IImageProps {
  /** A small version. It comes first when `animated`, and takes the picture's place otherwise. */
  thumb?: ImageSource;
  /** Style of the layers inside the box. */
  imageStyle?: StyleProp<ImageStyle>;
  animated?: boolean;
  backgroundColor?: string;
}

/** Draws a bundled picture as it is, and a remote one in a clipped box. */
export function VelmoriImage({
  source,
  thumb,
  style,
  imageStyle,
  animated,
  backgroundColor = '#fff',
  testID = 'VelmoriImage',
  ...imageProps
}: IVelmoriImageProps) {
  if (isBundled(source)) return <Image {...imageProps} source={source} style={style} testID={testID} />;

  const boxTestID = `${testID}-image-container`;
  if (!animated) {
    return (
      <View testID={boxTestID} style={[styles.box, { backgroundColor }, style]}>
        <Image {...imageProps} source={thumb ?? source} style={[StyleSheet.absoluteFill, imageStyle]} testID={testID} />
      </View>
    );
  }

  return (
    <View testID={boxTestID} style={[styles.box, style]}>
      {thumb && (
        <FadeInImage
          {...imageProps}
          accessibilityLabel={undefined}
          source={thumb}
          layerStyle={imageStyle}
          testID={testID}
        />
      )}
      <FadeInImage {...imageProps} source={source} layerStyle={imageStyle} testID={`${testID}-main`} />
    </View>
  );
}

/** A bundled picture is a number on phones, and in the browser an address, alone or with its measures. */
function isBundled(source: ImageSource): boolean {
  return typeof source !== 'object' || 'width' in source;
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
