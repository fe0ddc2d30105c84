import { CatalogueColors } from 'mobile-ui/colors/CatalogueColors';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

const ICONS = Object.entries(IconName);
const TITLE = { size: 23, height: 32, align: 'center' } as const;

/** A press on an icon tells its key in `IconName`. */
export function IconsStory() {
  const [selected, setSelected] = useState('Clock');
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Text.Body1 {...TITLE} weight="700" color={CatalogueColors.iconsTitle}>{`${ICONS.length} LumoIcons`}</Text.Body1>
      <Text.Body1 {...TITLE} color={CatalogueColors.chosenIcon}>
        {selected}
      </Text.Body1>
      <View style={styles.icons}>
        {ICONS.map(([key, name]) => (
          <Touchable
            key={key}
            data={key}
            accessibilityLabel={key}
            style={[styles.cell, key === selected && styles.selected]}
            onPress={setSelected}
          >
            <Icon name={name} size={26} color={Color.Primary} />
          </Touchable>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%' },
  content: { paddingVertical: unit(3), paddingHorizontal: unit(1) },
  icons: { flexDirection: 'row', flexWrap: 'wrap', marginTop: unit(3) },
  cell: {
    width: '10%',
    alignItems: 'center',
    paddingVertical: unit(0.6),
    borderWidth: 1,
    borderRadius: unit(0.5),
    borderColor: 'transparent',
  },
  selected: { borderColor: CatalogueColors.chosenIcon, backgroundColor: CatalogueColors.chosenIconGround },
});
