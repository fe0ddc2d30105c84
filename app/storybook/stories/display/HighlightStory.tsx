import { Highlight, HighlightColor } from 'app/screens/auth/invite/Highlight';
import { LOREM } from 'app/storybook/SAMPLES';
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet } from 'react-native';

const HIGHLIGHTS = new Map([
  ['consectetur adipiscing elit,', HighlightColor.RED],
  ['Ut enim ad minim veniam,', HighlightColor.BLUE],
  ['occaecat cupidatat non proident,', HighlightColor.YELLOW],
]);
const PHRASE_OR_WORD = new RegExp(`${[...HIGHLIGHTS.keys()].join('|')}|\\S+`, 'g');

export function HighlightStory() {
  return (
    <Story>
      <Section title="Original Text">
        <Text.Body1 align="center">{LOREM}</Text.Body1>
      </Section>
      <Section title="Highlighted Text" row style={styles.words}>
        {[...LOREM.matchAll(PHRASE_OR_WORD)].map(({ 0: piece, index }) =>
          HIGHLIGHTS.has(piece) ? (
            <Highlight key={index} color={HIGHLIGHTS.get(piece)}>
              {piece}
            </Highlight>
          ) : (
            <Text.Body1 key={index}>{piece}</Text.Body1>
          ),
        )}
      </Section>
    </Story>
  );
}

const styles = StyleSheet.create({ words: { justifyContent: 'center', gap: unit(0.5) } });
