import { MiniAvatar } from 'app/components/legacy/MiniAvatar';
import { Image } from 'app/platform/Image';
import { Color } from 'mobile-ui/colors/Color';
import { Icon } from 'mobile-ui/corvel/Icon';
import { unit } from 'mobile-ui/grid/unit';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import frame from './assets/frame.svg';

interface IPolaroidProps {
  avatarUrl?: string;
  /** The portrait's diameter. */
  size?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

const FRAME_SCALE = 1.32;

/** A portrait in a white frame, for a coloured ground. */
export function Polaroid({ avatarUrl, size = unit(17), containerStyle }: IPolaroidProps) {
  return (
    <View style={[styles.box, containerStyle]}>
      <View style={styles.portrait}>
        {avatarUrl ? (
          <MiniAvatar uri={avatarUrl} size={size} />
        ) : (
          <Icon name="user" size={0.4 * size} color={Color.White} />
        )}
      </View>
      <Image source={frame} style={[styles.frame, { width: FRAME_SCALE * size, height: FRAME_SCALE * size }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: 200, height: 200, alignItems: 'center', justifyContent: 'center' },
  // Moves the portrait into the frame's opening, which is off centre.
  portrait: { top: -8, left: -3 },
  frame: { position: 'absolute' },
});
