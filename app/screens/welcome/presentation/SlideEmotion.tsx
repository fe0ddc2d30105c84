import sad from 'app/assets/images/pensive-face.svg';
import calm from 'app/assets/images/relieved-face.svg';
import happy from 'app/assets/images/smiling-face-with-smiling-eyes.svg';
import { useTranslation } from 'app/config/translations/useTranslation';
import { Image } from 'app/platform/Image';
import reading from 'app/screens/welcome/assets/reading.svg';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet, View } from 'react-native';
import { CarouselHomeSlides } from './CarouselHomeSlides';
import { PopIn } from './PopIn';
import { type ISlideProps, SlideContainer } from './SlideContainer';

export function SlideEmotion({ imageHeight, currentIndex }: ISlideProps) {
  const t = useTranslation('WELCOME.HOME.SLIDER');
  const isShown = currentIndex === CarouselHomeSlides.MoodTracker;

  return (
    <SlideContainer title={t('TITLE_3')} subtitle={t('SUBTITLE_3')} topViewStyles={styles.last} testID="SlideEmotion">
      <View style={[styles.scene, { maxHeight: imageHeight }]}>
        <Image source={reading} resizeMode="contain" style={StyleSheet.absoluteFill} />
        <PopIn source={sad} size={unit(4.5)} isShown={isShown} turn={0.2} place={{ top: '45%', left: '46%' }} />
        <PopIn source={calm} size={unit(5.5)} isShown={isShown} turn={0.6} place={{ top: '42%', left: '63%' }} />
        <PopIn source={happy} size={unit(6.5)} isShown={isShown} turn={1} place={{ top: '34%', left: '81%' }} />
      </View>
    </SlideContainer>
  );
}

const styles = StyleSheet.create({
  last: { borderBottomRightRadius: unit(30) },
  scene: { width: '84%', maxWidth: unit(45), aspectRatio: 1.3 },
});
