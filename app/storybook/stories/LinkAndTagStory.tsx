import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { toasts } from 'mobile-ui/corvel/toast/toasts';
import { Link } from 'mobile-ui/link/Link';
import { VelmoriTag } from 'mobile-ui/tag/VelmoriTag';
import { Text } from 'mobile-ui/typography/Text';
import { useState } from 'react';

const VARIANTS = ['light', 'primary', 'warning', 'positive', 'complementary', 'attention'] as const;
const PERIODS = ['Manhã', 'Tarde', 'Noite'];

export function LinkAndTagStory() {
  const [period, setPeriod] = useState('Tarde');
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
      <Section title="Tag variants" row>
        <VelmoriTag text="default" />
        {VARIANTS.map((variant) => (
          <VelmoriTag key={variant} variant={variant} text={variant} />
        ))}
        <VelmoriTag variant="light" selected text="light, selected" />
      </Section>
      <Section title="Tags to choose from">
        {PERIODS.map((text) => (
          <VelmoriTag
            key={text}
            variant="light"
            radius="square"
            touchable
            text={text}
            value={text}
            selected={text === period}
            onPress={setPeriod}
          />
        ))}
      </Section>
    </Story>
  );
}
