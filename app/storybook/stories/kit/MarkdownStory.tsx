/*
 * Renders one Markdown text in several settings: with an accent colour, on a dark section with its
 * own text style and bullets, and in a card beneath a loading overlay. Using the same text
 * throughout means that any difference on screen comes from the props.
 */
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { BaseCard } from 'mobile-ui/cards/BaseCard';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { LoadingOverlay } from 'mobile-ui/loading/LoadingOverlay';
import { CustomMarkdown } from 'mobile-ui/markdown/CustomMarkdown';
import { StyleSheet } from 'react-native';

/**
 * The lines start at the margin because indentation inside a template literal would become part of
 * the Markdown. The blank line sets the list apart from the paragraph.
 */
const PLAN = `Seu plano inclui **quatro sessões por mês**. Veja os [termos de uso](https://exemplo.com.br/termos).

- Sessões de **50 minutos** por vídeo
- Reagendamento sem custo até 24 horas antes do horário marcado
- Biblioteca completa`;

export function MarkdownStory() {
  // The overlay comes after the text in the card, since later siblings are drawn on top.
  return (
    <Story>
      <Section title="With an accent">
        <CustomMarkdown content={PLAN} color="brand.pure" />
      </Section>
      <Section title="On a coloured ground, with its own bullets" dark>
        <CustomMarkdown
          content={PLAN}
          color="neutral.white"
          textColor="neutral.light.200"
          textSize={16}
          bulletIcon={<Icon name={IconName.Check} size={unit(2)} color="white" />}
          listItemStyle={styles.item}
        />
      </Section>
      <Section title="Base card, under the loading overlay">
        <BaseCard style={styles.card}>
          <CustomMarkdown content={PLAN} />
          <LoadingOverlay />
        </BaseCard>
      </Section>
    </Story>
  );
}

const styles = StyleSheet.create({ item: { paddingVertical: unit(0.5) }, card: { padding: unit(2) } });
