import mark from 'app/assets/images/logo-mark-white.svg';
import wordmark from 'app/assets/images/logo-wordmark-white.svg';
import { I18n } from 'app/config/translations/I18n';
import { Image } from 'app/platform/Image';
import { unit } from 'mobile-ui/grid/unit';
import { Animated, StyleSheet, View } from 'react-native';
import { LOGO_MAX_SIZE_IMAGE } from './homeDimensions';
import type { HomeAnimation } from './useHomeAnimation';

/** Drawn at its largest and scaled down, so that the opening needs no new layout and stays sharp. */
export function HomeLogo({ animation }: { animation: HomeAnimation }) {
  const { dimensions, imageSize, topImage, restingTop } = animation;
  const transform = [{ translateY: topImage }, { scale: Animated.divide(imageSize, LOGO_MAX_SIZE_IMAGE) }];

  return (
    <View style={[styles.place, { height: dimensions.SIZE_IMAGE, marginBottom: restingTop + unit(1) }]}>
      <Animated.View
        accessible
        role="img"
        aria-label={I18n.t('WELCOME.HOME.LOGO')}
        style={[styles.logo, { transform }]}
      >
        <Image source={mark} resizeMode="contain" style={styles.mark} />
        <Image source={wordmark} resizeMode="contain" style={styles.wordmark} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { justifyContent: 'center' },
  logo: { height: LOGO_MAX_SIZE_IMAGE, flexDirection: 'row', alignItems: 'center', gap: unit(1.5) },
  mark: { width: unit(8), height: unit(8) },
  wordmark: { width: 168, height: 40 },
});
