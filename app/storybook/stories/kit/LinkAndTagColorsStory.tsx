/*
 * Shows links, both inside a sentence and standing alone, and tags in further colours. The inline
 * link answers a press with a toast, while the other one carries an address to open.
 */
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { toasts } from 'mobile-ui/corvel/toast/toasts';
import { Link } from 'mobile-ui/link/Link';
import { VelmoriTag } from 'mobile-ui/tag/VelmoriTag';
import { Text } from 'mobile-ui/typography/Text';

const VARIANTS = ['primary', 'positive', 'complementary', 'attention'] as const;

export function LinkAndTagColorsStory() {
  // JSX drops line breaks between children, so the space before the link has to be written out,
  // and the full stop sits right against it.
  return (
    <Story>
      <Section title="Link">
        <Text.Body2>
          Ao continuar, você aceita os{' '}
          <Link underline onPress={() => toasts.present({ status: 'info', title: 'Link pressed' })}>
            termos de uso
          </Link>
          .
        </Text.Body2>
        <Link link="mailto:contato@exemplo.com.br" componentName="Subtitle3">
          contato@exemplo.com.br
        </Link>
      </Section>
      <Section title="More tag colours" row>
        {VARIANTS.map((variant) => (
          <VelmoriTag key={variant} variant={variant} text={variant} />
        ))}
      </Section>
    </Story>
  );
}
