/*
 * Shows a slider with its value written out, and a shortened text beside one that is short enough
 * to need no shortening. The slider is controlled: its value lives in the story's state and comes
 * back to it on each change.
 */
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { ReadMore } from 'mobile-ui/read-more/ReadMore';
import { Slider } from 'mobile-ui/slider/Slider';
import { Text } from 'mobile-ui/typography/Text';
import { useState } from 'react';

const LINKS = { moreLabel: 'Ler mais', lessLabel: 'Ler menos' };

export function SliderAndReadMoreStory() {
  // May hold a fraction while the thumb moves: 6.4 reads "6 de 10", and letting go there stores 6,
  // so the thumb and the text agree at rest.
  const [value, setValue] = useState(4);
  const valueText = `${Math.round(value)} de 10`;

  return (
    <Story>
      <Section title="Slider">
        <Slider
          accessibilityLabel="Importância"
          value={value}
          valueText={valueText}
          maximumValue={10}
          step={1}
          onValueChange={setValue}
          onSlidingComplete={(reached) => setValue(Math.round(reached))}
        />
        <Text.Body2>{valueText}</Text.Body2>
      </Section>
      <Section title="A long text">
        <ReadMore numberOfLines={2} {...LINKS}>
          Sente-se com os pés no chão e solte os ombros. Inspire pelo nariz contando até quatro, segure um instante e
          solte o ar bem devagar. Se a cabeça for para longe, tudo bem: volte para a respiração quantas vezes precisar.
        </ReadMore>
      </Section>
      <Section title="A text that fits">
        <ReadMore numberOfLines={2} {...LINKS}>
          Inspire devagar e solte o ar.
        </ReadMore>
      </Section>
    </Story>
  );
}
