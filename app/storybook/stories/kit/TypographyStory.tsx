/*
 * Renders a catalogue of the app's text components in four sections. The first walks over the Text
 * object itself, so a member added there shows up without an edit here. The other sections map
 * over the constant lists below, and Body1 gets three fixed samples for its styles as well. It
 * holds no state, and each sample prints its own name or weight so it can be told apart on screen.
 */
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { DeprecatedText } from 'mobile-ui/typography/deprecated/DeprecatedText';
import { Text } from 'mobile-ui/typography/Text';

const WEIGHTS = ['300', '400', '500', '600', '700'] as const;
const VARIATIONS = [
  'default',
  'primary',
  'secondary',
  'success',
  'warning',
  'info',
  'danger',
  'link',
  'disabled',
] as const;
/**
 * Each name is the variation, the React key and the visible text at once, so it must be a
 * variation that DeprecatedText accepts and may stand here only once.
 */
const OLDER_TEXTS = ['Title', 'Header', 'Subheader', 'Subheader2', 'Body', 'Body2', 'Caption'] as const;

/**
 * Object.entries(Text) treats whatever Text holds as a component that takes a string child. A
 * helper or constant put on Text would be rendered here too, and would fail.
 */
export function TypographyStory() {
  return (
    <Story>
      <Section title="Type scale">
        {Object.entries(Text).map(([name, Variant]) => (
          <Variant key={name}>{name}</Variant>
        ))}
      </Section>
      <Section title="Weights and styles">
        {WEIGHTS.map((weight) => (
          <Text.Body1 key={weight} weight={weight}>
            {weight} Respire fundo, você não está só
          </Text.Body1>
        ))}
        <Text.Body1 italic>Italic</Text.Body1>
        <Text.Body1 underline>Underlined</Text.Body1>
        <Text.Body1 strike>Struck through</Text.Body1>
      </Section>
      <Section title="Variations" row>
        {VARIATIONS.map((variation) => (
          <Text.Subtitle3 key={variation} variation={variation}>
            {variation}
          </Text.Subtitle3>
        ))}
      </Section>
      <Section title="Older texts">
        {OLDER_TEXTS.map((variation) => (
          <DeprecatedText key={variation} variation={variation}>
            {variation}
          </DeprecatedText>
        ))}
      </Section>
    </Story>
  );
}
