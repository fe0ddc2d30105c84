import { MaybeScrollView } from 'app/components/maybe-scroll-view/MaybeScrollView';
import { Color } from 'mobile-ui/colors/Color';
import { baseTokens } from 'mobile-ui/corvel/tokens/baseTokens';
import { unit } from 'mobile-ui/grid/unit';
import { useIsPhone } from 'mobile-ui/responsive/useIsPhone';
import type { ReactNode } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Path } from 'react-native-svg';

interface IWavePageProps {
  /** Shown on the brand colour. */
  heading: ReactNode;
  /** Shown on the white below the wave. */
  picture: ReactNode;
  footer?: ReactNode;
  testID: string;
}

const WAVE_HEIGHT = unit(8);

/** The frame of the welcome and of the wait for the results. */
export function WavePage({ heading, picture, footer, testID }: IWavePageProps) {
  const insets = useSafeAreaInsets();
  const scale = useIsPhone() ? 1 : 1.2;
  return (
    <View style={styles.page} testID={testID}>
      <StatusBar barStyle="light-content" />
      <MaybeScrollView bounces={false} contentContainerStyle={[styles.content, { paddingTop: insets.top }]}>
        {heading}
        <MatchmakingBackgroundWave />
        <View style={[styles.ground, { paddingBottom: insets.bottom + unit(3) }]}>
          <View style={[styles.picture, { transform: [{ scale }] }]}>{picture}</View>
          {footer}
        </View>
      </MaybeScrollView>
    </View>
  );
}

function MatchmakingBackgroundWave() {
  return (
    <Svg
      width="100%"
      height={WAVE_HEIGHT}
      viewBox="0 0 683 64"
      preserveAspectRatio="none"
      style={styles.wave}
      aria-hidden
    >
      <Path d="M0 34C120-8 236-6 350 24s226 36 333-10v50H0Z" fill={Color.Background.White} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: baseTokens.color.brand[400] },
  content: { flexGrow: 1 },
  // The overlap keeps a hairline of purple from showing between the wave and its ground.
  wave: { marginTop: unit(3), marginBottom: -1 },
  ground: { flexGrow: 1, alignItems: 'center', gap: unit(1.5), backgroundColor: Color.Background.White },
  picture: { flexGrow: 1, justifyContent: 'center', paddingVertical: unit(2) },
});
