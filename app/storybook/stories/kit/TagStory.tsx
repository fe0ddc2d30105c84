/*
 * Shows the tag's variants, plain and selected, and two touchable ones that behave like a single
 * choice. One state value holds the selected tag.
 */
import { unit } from 'mobile-ui/grid/unit';
import { VelmoriTag } from 'mobile-ui/tag/VelmoriTag';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

export function TagStory() {
  const [selected, setSelected] = useState<string>();
  // Pressing a tag stores its value, so choosing "value-square" deselects "value", while pressing
  // the same tag again leaves it selected. The const assertion keeps "light" a literal type.
  const button = (value: string) =>
    ({ variant: 'light', touchable: true, value, selected: selected === value, onPress: setSelected }) as const;

  return (
    <View style={styles.column}>
      <VelmoriTag text="Tag Default" />
      <VelmoriTag text="Tag Default - Selected" selected />
      <VelmoriTag text="Tag Warning" variant="warning" />
      <VelmoriTag text="Tag Light" variant="light" />
      <VelmoriTag text="Tag Light - Selected" variant="light" selected containerStyle={styles.lastPlain} />
      <VelmoriTag<string> text="Tag Button Light" {...button('value')} />
      <VelmoriTag<string> text="Tag Square Button Light" radius="square" {...button('value-square')} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: unit(1) },
  lastPlain: { marginBottom: unit(1) },
});
