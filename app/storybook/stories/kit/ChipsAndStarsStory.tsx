/*
 * Shows chips that can be chosen and removed, and star ratings at several values, sizes and
 * themes. The list of chosen reasons is the shared state: the first section marks its chips from
 * it, the second draws a closable chip for each entry, and both change it through toggle.
 */
import { ChipsButton } from 'app/components/chips/ChipsButton';
import { StarRating } from 'app/components/star-rating/StarRating';
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { unit } from 'mobile-ui/grid/unit';
import { useState } from 'react';

const REASONS = ['Ansiedade', 'Sono', 'Trabalho', 'Relacionamentos', 'Família'];

export function ChipsAndStarsStory() {
  const [chosen, setChosen] = useState(['Sono', 'Família']);
  // Builds a new array, since React skips the render when the same one is set. Toggling "Sono"
  // twice turns Sono, Família into Família, then into Família, Sono, so a reason chosen again
  // moves to the end.
  const toggle = (reason: string) =>
    setChosen(chosen.includes(reason) ? chosen.filter((other) => other !== reason) : [...chosen, reason]);

  return (
    <Story>
      <Section title="Choices" row dark>
        {REASONS.map((reason) => (
          <ChipsButton key={reason} text={reason} isActive={chosen.includes(reason)} onPress={() => toggle(reason)} />
        ))}
      </Section>
      <Section title="Closable with touch feedback, and disabled" row dark>
        {chosen.map((reason) => (
          <ChipsButton key={reason} text={reason} closeStyle touchFeedback onPress={() => toggle(reason)} />
        ))}
        <ChipsButton text="Disabled, and with a text that is too long for any phone's screen" disabled />
      </Section>
      <Section title="Stars">
        <StarRating value={0} />
        <StarRating value={3.9} total={12} />
        <StarRating value="4.2" total={308} height={unit(2.5)} />
      </Section>
      <Section title="Light stars" dark>
        <StarRating value={3} theme="light" height={unit(2.5)} />
      </Section>
    </Story>
  );
}
