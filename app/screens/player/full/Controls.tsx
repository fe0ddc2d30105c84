import { useTranslation } from 'app/config/translations/useTranslation';
import type { Playback } from 'app/screens/player/playback/Playback';
import { usePlaybackValue } from 'app/screens/player/playback/usePlaybackValue';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { BLACK } from 'mobile-ui/legacy/legacyPalette';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { Seeker } from './Seeker';

interface IControlsProps {
  playback: Playback;
  /** True on an audio's white panel, false over a video. */
  lightBackground: boolean;
  /** Absent for a content whose speed is fixed. */
  speedLabel?: string;
  onPressSpeed: () => void;
}

const JUMP_SECONDS = 10;

export function Controls({ playback, lightBackground, speedLabel, onPressSpeed }: IControlsProps) {
  const t = useTranslation('CONTENT.PLAYER');
  const isPaused = usePlaybackValue(playback, (state) => state.isPaused);
  const tint = lightBackground ? Color.Primary : Color.White;

  return (
    <View style={styles.controls}>
      <Seeker playback={playback} lightBackground={lightBackground} />
      <View style={styles.buttons}>
        <View style={styles.side}>
          {speedLabel && (
            <Touchable
              testID="controls-speed-rate"
              accessibilityLabel={t('SPEED', { label: speedLabel })}
              borderless
              style={styles.speed}
              onPress={onPressSpeed}
            >
              <Text.Subtitle3 color={tint}>{speedLabel}</Text.Subtitle3>
            </Touchable>
          )}
        </View>
        <Touchable
          testID="controls-jump-back"
          accessibilityLabel={t('JUMP_BACK')}
          borderless
          style={styles.button}
          onPress={() => playback.jumpTime(-JUMP_SECONDS)}
        >
          <Icon name={IconName.Rewind10Android} size={32} color={tint} />
        </Touchable>
        <Touchable
          testID="controls-play"
          accessibilityLabel={t(isPaused ? 'PLAY' : 'PAUSE')}
          behavior="opacity"
          style={styles.button}
          onPress={playback.togglePlayPause}
        >
          <Icon
            name={isPaused ? IconName.PlayAndroid : IconName.PauseAndroid}
            size={28}
            color={lightBackground ? Color.White : BLACK}
            style={[styles.disc, { backgroundColor: tint }]}
          />
        </Touchable>
        <Touchable
          testID="controls-jump-forward"
          accessibilityLabel={t('JUMP_FORWARD')}
          borderless
          style={styles.button}
          onPress={() => playback.jumpTime(JUMP_SECONDS)}
        >
          <Icon name={IconName.Forward10Android} size={32} color={tint} />
        </Touchable>
        <View style={styles.side} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  controls: { gap: unit(1) },
  buttons: { flexDirection: 'row' },
  side: { width: unit(6) },
  speed: { flex: 1, justifyContent: 'center' },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  disc: { width: unit(8), height: unit(8), borderRadius: unit(4) },
});
