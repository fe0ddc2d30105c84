import { useTranslation } from 'app/config/translations/useTranslation';
import meditating from 'app/screens/welcome/assets/meditating.svg';
import { WelcomeScene } from 'app/screens/welcome/WelcomeScene';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet } from 'react-native';
import { type ISlideProps, SlideContainer } from './SlideContainer';

export function SlideHome({ imageHeight }: ISlideProps) {
  const t = useTranslation('WELCOME.HOME.SLIDER');
  return (
    <SlideContainer title={t('TITLE_1')} subtitle={t('SUBTITLE_1')} topViewStyles={styles.first} testID="SlideHome">
      <WelcomeScene picture={meditating} aspectRatio={778 / 761} height={imageHeight} />
    </SlideContainer>
  );
}

const styles = StyleSheet.create({ first: { borderBottomLeftRadius: unit(30) } });
