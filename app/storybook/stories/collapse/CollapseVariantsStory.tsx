import { AccordionBackground } from 'app/components/collapse/AccordionBackground';
import { AccordionCollapse } from 'app/components/collapse/AccordionCollapse';
import { Collapse } from 'app/components/collapse/Collapse';
import { os } from 'app/platform/os';
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { QUESTIONS } from './QUESTIONS';

export function CollapseVariantsStory() {
  const scrollRef = useRef<ScrollView>(null);
  return (
    <Story>
      <Section title="Collapse">
        <Collapse
          background={Color.Majorelle[100]}
          renderTitleComponent={<Text.Subtitle3>Elements and a colour of its own</Text.Subtitle3>}
          renderBodyComponent={<Text.Body2>Inspire devagar e solte o ar.</Text.Body2>}
        />
        <Collapse title="Disabled, without a chevron" disabled hideIcon />
      </Section>
      <Section title="Accordion in a scroll view">
        <ScrollView ref={scrollRef} nestedScrollEnabled style={styles.window}>
          <AccordionCollapse
            headerText="Dúvidas comuns"
            data={QUESTIONS}
            scrollRef={scrollRef}
            scrollToTop={(y) => scrollRef.current?.scrollTo({ y })}
          />
        </ScrollView>
      </Section>
      {os.name === 'ios' && (
        <Section title="Background">
          <View style={styles.backdropFrame}>
            <AccordionBackground bottomColor={Color.Majorelle[100]} />
          </View>
        </Section>
      )}
    </Story>
  );
}

const styles = StyleSheet.create({ window: { height: unit(45) }, backdropFrame: { height: unit(10) } });
