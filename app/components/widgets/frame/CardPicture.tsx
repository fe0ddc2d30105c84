import { Image, type ImageSource } from 'app/platform/Image';
import { WidgetColors } from 'mobile-ui/colors/WidgetColors';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet, View } from 'react-native';

interface ICardPictureProps {
  source: ImageSource;
  width?: number;
  height?: number;
  discColor?: string;
}

/** A small drawing on a disc, for the right column of a card. */
export function CardPicture(props: ICardPictureProps) {
  const { source, width = unit(7), height = width, discColor = WidgetColors.Lavender } = props;
  return (
    <View style={[styles.disc, { backgroundColor: discColor }]}>
      <Image source={source} resizeMode="contain" style={{ width, height }} />
    </View>
  );
}

/** Spread over a `WidgetSectionCard`: its texts take all the width that the picture leaves. */
export const BESIDE_PICTURE = StyleSheet.create({
  leftStyles: { flex: 1, paddingRight: unit(14) },
  rightStyles: { bottom: 0, justifyContent: 'center' },
  subtitleContainerStyle: { marginTop: unit(1) },
});

const styles = StyleSheet.create({
  disc: {
    width: unit(11),
    height: unit(11),
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: unit(2),
    borderRadius: unit(5.5),
  },
});
