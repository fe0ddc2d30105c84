/*
 * Draws a labelled swatch for each shade in the listed colour tables, one section per table. The
 * shades are read from Color itself, so a shade added to a listed table shows up without a change
 * here.
 */
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';

/**
 * The const assertion keeps the literal names, which lets Color be indexed by them with type
 * checking.
 */
const TABLES = [
  'Majorelle',
  'Bittersweet',
  'DarkTurquoise',
  'CyberYellow',
  'Grays',
  'Semantic',
  'Text',
  'Background',
] as const;

export function ColorsStory() {
  // Object.entries puts whole-number keys first, in ascending order, so Background shows 200
  // before White however the table is written.
  return (
    <Story>
      {TABLES.map((table) => (
        <Section key={table} title={table} row>
          {Object.entries(Color[table]).map(([shade, backgroundColor]) => (
            <View key={shade} style={styles.sample}>
              <View style={[styles.swatch, { backgroundColor }]} />
              <Text.Overline color={Color.Text.MediumGray}>{shade}</Text.Overline>
            </View>
          ))}
        </Section>
      ))}
    </Story>
  );
}

const styles = StyleSheet.create({
  sample: { alignItems: 'center', gap: unit(0.5) },
  swatch: {
    width: unit(6),
    height: unit(6),
    borderRadius: unit(1),
    borderWidth: 1,
    borderColor: Color.withOpacity(0.08, 'Grays', 1100),
  },
});
