import heart from 'app/assets/images/purple-heart.svg';
import speech from 'app/assets/images/speech-balloon.svg';
import { useTranslation } from 'app/config/translations/useTranslation';
import { Image } from 'app/platform/Image';
import videoCall from 'app/screens/welcome/assets/video-call.svg';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet, View } from 'react-native';
import { CarouselHomeSlides } from './CarouselHomeSlides';
import { PopIn } from './PopIn';
import { type ISlideProps, SlideContainer } from './SlideContainer';

export function SlideProfessional({ imageHeight, currentIndex }: ISlideProps) {
  const t = useTranslation('WELCOME.HOME.SLIDER');
  const isShown = currentIndex === CarouselHomeSlides.Professional;

  return (
    <SlideContainer title={t('TITLE_2')} subtitle={t('SUBTITLE_2')} testID="SlideProfessional">
      <View style={[styles.scene, { maxHeight: imageHeight }]}>
        <Image source={videoCall} resizeMode="contain" style={StyleSheet.absoluteFill} />
        <PopIn source={speech} size={unit(7)} isShown={isShown} turn={0.3} place={{ top: '0%', left: '46%' }} />
        <PopIn source={heart} size={unit(5)} isShown={isShown} turn={1} place={{ top: '42%', left: '86%' }} />
      </View>
    </SlideContainer>
  );
}

const styles = StyleSheet.create({ scene: { width: '80%', maxWidth: unit(45), aspectRatio: 1.3 } });
