import { I18n } from 'app/config/translations/I18n';
import { coverOf } from 'app/screens/player/coverOf';
import { Marquee } from 'app/screens/player/Marquee';
import type { PlayerItem } from 'app/store/player/PlayerState';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { IconName } from 'mobile-ui/icons/IconName';
import { VelmoriImage } from 'mobile-ui/image/VelmoriImage';
import { Text } from 'mobile-ui/typography/Text';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Path } from 'react-native-svg';
import { BarButton } from './BarButton';

interface IAudioLayoutProps {
  content: PlayerItem;
  onMinimize: () => void;
  /** The controls. */
  children: ReactNode;
}

const PANEL_COLOR = Color.withOpacity(0.96, 'White');

/** The cover over the whole screen, with the title and the controls on a panel at its foot. */
export function AudioLayout({ content, onMinimize, children }: IAudioLayoutProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      <VelmoriImage source={coverOf(content)} resizeMode="cover" backgroundColor={Color.Primary} style={styles.cover} />
      <View style={[styles.header, { top: top + unit(2) }]}>
        <BarButton icon={IconName.BottomAngle} label={I18n.t('CONTENT.PLAYER.MINIMIZE')} onPress={onMinimize} />
      </View>
      <PlayerWave />
      <View style={[styles.panel, { paddingBottom: bottom + unit(4) }]}>
        <Marquee key={content.title}>
          <Text.Headline3 role="heading" numberOfLines={1}>
            {content.title}
          </Text.Headline3>
        </Marquee>
        {children}
      </View>
    </View>
  );
}

function PlayerWave() {
  return (
    <Svg width="100%" height={28} viewBox="0 0 360 28" preserveAspectRatio="none" style={styles.wave}>
      <Path d="M0 16C60-6 120 0 190 14s120 12 170-8v22H0z" fill={PANEL_COLOR} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  cover: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  header: { position: 'absolute', left: unit(2) },
  // Without it a browser draws the wave under the cover.
  wave: { position: 'relative' },
  panel: { gap: unit(2), paddingTop: unit(2), paddingHorizontal: unit(3), backgroundColor: PANEL_COLOR },
});
