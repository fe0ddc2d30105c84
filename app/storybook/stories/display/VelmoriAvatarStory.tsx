import { SAMPLES } from 'app/storybook/SAMPLES';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { VelmoriImage } from 'mobile-ui/image/VelmoriImage';
import { Text } from 'mobile-ui/typography/Text';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

const VelmoriAvatarSizes = { S: 'small', M: 'medium', L: 'large', XL: 'xlarge' } as const;
const AvatarSizesConfig = { small: 32, medium: 42, large: 52, xlarge: 62 };

type AvatarSize = keyof typeof AvatarSizesConfig;

function getAvatarStyles(size: AvatarSize = VelmoriAvatarSizes.M) {
  const side = AvatarSizesConfig[size];
  return { borderRadius: side, width: side, height: side };
}

function VelmoriAvatar({ size, style, ...image }: ComponentProps<typeof VelmoriImage> & { size?: AvatarSize }) {
  return <VelmoriImage {...image} style={[getAvatarStyles(size), styles.image, style]} />;
}

export function VelmoriAvatarStory() {
  return Object.values(VelmoriAvatarSizes).map((size) => (
    <View key={size} style={styles.sample}>
      <VelmoriAvatar size={size} source={{ uri: SAMPLES.person }} resizeMode="cover" />
      <Text.Body1 size={18} height={24} align="center">{`${AvatarSizesConfig[size]}px\n${size}`}</Text.Body1>
    </View>
  ));
}

const styles = StyleSheet.create({
  sample: { alignItems: 'center', marginBottom: unit(1.5) },
  image: { borderWidth: 2, borderColor: Color.Background[300] },
});
