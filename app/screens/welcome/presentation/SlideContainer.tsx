import type { ICarouselSlideProps } from 'app/components/carousel/Carousel';
import { I18n } from 'app/config/translations/I18n';
import { CONTENT_WIDTH } from 'app/screens/welcome/CONTENT_WIDTH';
import { CarouselColors } from 'mobile-ui/colors/CarouselColors';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCarouselWelcome } from './useCarouselWelcome';

export interface ISlideProps extends ICarouselSlideProps {
  imageHeight: number;
}

interface ISlideContainerProps {
  title: string;
  subtitle: string;
  /** The picture. */
  children: ReactNode;
  /** Of the picture's area. */
  topViewStyles?: StyleProp<ViewStyle>;
  testID?: string;
}

export function SlideContainer({ title, subtitle, children, topViewStyles, testID }: ISlideContainerProps) {
  const { onSkip } = useCarouselWelcome();
  const { top } = useSafeAreaInsets();

  return (
    <View style={styles.slide} testID={testID}>
      <View style={[styles.picture, topViewStyles]}>{children}</View>
      <View style={styles.texts}>
        <Text.Headline2 role="heading" align="center">
          {title}
        </Text.Headline2>
        <Text.Body1 align="center" color={Color.Text.MediumGray}>
          {subtitle}
        </Text.Body1>
      </View>
      <Touchable
        accessibilityLabel={I18n.t('UTILS.SKIP')}
        behavior="opacity"
        hitSlop={30}
        style={[styles.skip, { top: top + unit(2) }]}
        onPress={onSkip}
      >
        <Text.Subtitle3 color={Color.Text.MediumGray}>{I18n.t('UTILS.SKIP')}</Text.Subtitle3>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  slide: { flex: 1, alignItems: 'center', overflow: 'hidden', backgroundColor: Color.White },
  picture: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: unit(6),
    backgroundColor: CarouselColors.PictureGround,
  },
  texts: { flex: 0.55, justifyContent: 'center', gap: unit(3), maxWidth: CONTENT_WIDTH, marginHorizontal: unit(2.5) },
  skip: { position: 'absolute', right: unit(3) },
});
