import { CatalogueColors } from 'mobile-ui/colors/CatalogueColors';
import { Icon } from 'mobile-ui/corvel/Icon';
import { type GlyphName, iconMap } from 'mobile-ui/corvel/icon/iconMap';
import { Text } from 'mobile-ui/corvel/Text';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { StoryWrapper } from './StoryWrapper';
import { HStack } from './stacks';

const iconsNamesList = Object.keys(iconMap) as GlyphName[];
const MARGIN = 5;
const TILES_IN_A_ROW = 3;

export function IconStory() {
  const width = Math.floor((useWindowDimensions().width - 2 * MARGIN) / TILES_IN_A_ROW) - 2 * MARGIN;
  return (
    <StoryWrapper title="Media and Icons | Icons">
      <StoryWrapper.Session alignItems={undefined}>
        <HStack paddingX={MARGIN}>
          {iconsNamesList.map((name) => (
            <View key={name} style={[styles.tile, { width }]}>
              <View style={styles.icon}>
                <Icon name={name} size="md" />
              </View>
              <Text size="xs" numberOfLines={1}>
                {name}
              </Text>
            </View>
          ))}
        </HStack>
      </StoryWrapper.Session>
    </StoryWrapper>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    margin: MARGIN,
    padding: 8,
    borderRadius: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: CatalogueColors.tileBorder,
  },
  icon: { height: 34, justifyContent: 'center' },
});
