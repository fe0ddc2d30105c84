import { Carousel } from 'app/components/carousel/Carousel';
import type { SnapPagerHandle } from 'app/components/carousel/SnapPager';
import { I18n } from 'app/config/translations/I18n';
import { useBackKey } from 'app/hooks/useBackKey';
import { CONTENT_WIDTH } from 'app/screens/welcome/CONTENT_WIDTH';
import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { ButtonVariants } from 'mobile-ui/buttons/ButtonVariants';
import { PrimaryButton } from 'mobile-ui/buttons/PrimaryButton';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { useRef } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CarouselHomeSlides } from './CarouselHomeSlides';
import { SlideEmotion } from './SlideEmotion';
import { SlideHome } from './SlideHome';
import { SlideProfessional } from './SlideProfessional';
import { CarouselWelcomeContext } from './useCarouselWelcome';

interface ICarouselWelcomeProps {
  imageHeight: number;
  onFinished: () => void;
  onSkip: () => void;
  /** Called once the slides have faded in and hide what lies beneath. */
  onCovering: () => void;
  /** Android's back key. */
  onBack: () => void;
}

/** Three slides on what the app is for. They fade in over the welcome home. */
export function CarouselWelcome({ imageHeight, onFinished, onSkip, onCovering, onBack }: ICarouselWelcomeProps) {
  const pager = useRef<SnapPagerHandle>(null);
  const insets = useSafeAreaInsets();
  const opacity = useTransitionTo(1, { from: 0, duration: 200, easing: Easing.ease, onEnd: onCovering });

  useBackKey(() => {
    onBack();
    return true;
  });

  function next() {
    if (pager.current?.currentIndex === CarouselHomeSlides.MoodTracker) onFinished();
    else pager.current?.snapToNext();
  }

  return (
    <Animated.View style={[styles.layer, { opacity, paddingBottom: insets.bottom + unit(3) }]}>
      <CarouselWelcomeContext value={{ onFinished, onSkip }}>
        <Carousel
          ref={pager}
          testID="welcome-presentation"
          initialNumToRender={1}
          dotColor={Color.Primary}
          inactiveDotColor={Color.Grays[600]}
          afterPaginationDotsChildren={
            <View style={styles.footer}>
              <PrimaryButton
                variant={ButtonVariants.Dark}
                text={I18n.t('UTILS.NEXT')}
                accessibilityLabel={I18n.t('ONBOARDING.FEATURES.BUTTON_NEXT')}
                testID="next-button"
                style={styles.next}
                onPress={next}
              />
            </View>
          }
        >
          <SlideHome imageHeight={imageHeight} />
          <SlideProfessional imageHeight={imageHeight} />
          <SlideEmotion imageHeight={imageHeight} />
        </Carousel>
      </CarouselWelcomeContext>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, backgroundColor: Color.White },
  footer: { alignItems: 'center', paddingHorizontal: unit(2) },
  next: { width: CONTENT_WIDTH, paddingHorizontal: 0 },
});
