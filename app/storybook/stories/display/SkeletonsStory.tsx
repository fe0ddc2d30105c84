import { BulletListLoading } from 'app/components/placeholder/BulletListLoading';
import { CardListLoading } from 'app/components/placeholder/CardListLoading';
import { Placeholder } from 'app/components/placeholder/Placeholder';
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet, View } from 'react-native';

export function SkeletonsStory() {
  return (
    <Story>
      <Section title="A person">
        <Placeholder.Container style={styles.row}>
          <Placeholder.Circle diameter={unit(6)} />
          <View style={styles.lines}>
            <Placeholder.Line />
            <Placeholder.Line />
            <Placeholder.Line width="60%" />
          </View>
        </Placeholder.Container>
      </Section>
      <Section title="Cards">
        <CardListLoading />
      </Section>
      <Section title="Bullets">
        <BulletListLoading />
      </Section>
    </Story>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: unit(2) }, lines: { flex: 1 } });
