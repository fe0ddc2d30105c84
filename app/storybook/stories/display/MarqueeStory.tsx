import { Marquee } from 'app/screens/player/Marquee';
import { LOREM, SAMPLES } from 'app/storybook/SAMPLES';
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { Color } from 'mobile-ui/colors/Color';
import { VelmoriImage } from 'mobile-ui/image/VelmoriImage';
import { Text } from 'mobile-ui/typography/Text';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export function MarqueeStory() {
  const line = (length: number) => <Text.Body1 numberOfLines={1}>{LOREM.slice(0, length)}</Text.Body1>;
  const picture = <VelmoriImage source={{ uri: SAMPLES.person }} resizeMode="cover" style={styles.smallPicture} />;
  return (
    <Story>
      <Section title="Should not animate">
        <FramedMarquee>
          <Text.Body1 numberOfLines={1}>Short text</Text.Body1>
        </FramedMarquee>
      </Section>
      <Section title="Long text">
        <FramedMarquee>{line(177)}</FramedMarquee>
      </Section>
      <Section title="Long text with images">
        <FramedMarquee>
          <View style={styles.row}>
            {picture}
            {line(123)}
            {picture}
          </View>
        </FramedMarquee>
      </Section>
    </Story>
  );
}

function FramedMarquee({ children }: { children: ReactNode }) {
  return (
    <View style={styles.marquee}>
      <Marquee>{children}</Marquee>
    </View>
  );
}

const styles = StyleSheet.create({
  smallPicture: { width: 30, height: 30, margin: 10 },
  row: { flexDirection: 'row', alignItems: 'center' },
  marquee: { padding: 5, borderWidth: 1, borderColor: Color.Semantic.Info },
});
