import type { ImageSource } from 'app/platform/Image';
import { unit } from 'mobile-ui/grid/unit';
import { VelmoriImage } from 'mobile-ui/image/VelmoriImage';
import { BADGE_SHADOW_COLOR } from 'mobile-ui/legacy/legacyPalette';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface IMiniAvatarProps {
  uri?: string | null;
  /** Shown when there is no `uri`. */
  source?: ImageSource;
  size?: number;
  badge?: ReactNode;
  badgeStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export function MiniAvatar({
  uri,
  source,
  size = unit(3),
  badge,
  badgeStyle,
  testID = 'MiniAvatar',
}: IMiniAvatarProps) {
  const picture = uri ? { uri } : source;
  if (!picture) return null;

  const box = { width: size, height: size };
  return (
    <View style={box}>
      <VelmoriImage
        source={picture}
        resizeMode="cover"
        style={{ ...box, borderRadius: Math.ceil(size / 2) }}
        testID={testID}
      />
      {badge ? (
        <View style={[styles.badge, { borderRadius: size / 2 }, badgeStyle]} testID={`${testID}-badge`}>
          {badge}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: -unit(0.5),
    bottom: 0,
    zIndex: 1,
    shadowColor: BADGE_SHADOW_COLOR,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.14,
    shadowRadius: 2,
    elevation: 2,
  },
});
