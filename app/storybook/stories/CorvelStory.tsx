import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { Button } from 'mobile-ui/corvel/Button';
import { Checkbox } from 'mobile-ui/corvel/Checkbox';
import { Heading } from 'mobile-ui/corvel/Heading';
import { IconButton } from 'mobile-ui/corvel/IconButton';
import { Radio } from 'mobile-ui/corvel/Radio';
import { Select } from 'mobile-ui/corvel/Select';
import { Spinner } from 'mobile-ui/corvel/Spinner';
import { Switch } from 'mobile-ui/corvel/Switch';
import { Text } from 'mobile-ui/corvel/Text';
import { TextInput } from 'mobile-ui/corvel/TextInput';
import { useState } from 'react';

const VARIANTS = ['solid', 'outline', 'ghost'] as const;
const PERIODS = ['Manhã', 'Tarde', 'Noite'].map((label) => ({ label, value: label }));

export function CorvelStory() {
  const [isChecked, setIsChecked] = useState(true);
  const [query, setQuery] = useState('');
  const [period, setPeriod] = useState<string>();
  return (
    <Story>
      <Section title="Heading and Text">
        <Heading size="lg">Como você está hoje?</Heading>
        <Text>Reserve alguns minutos para olhar para você, no seu ritmo.</Text>
        <Text.Medium size="sm" color="neutral.dark.200">
          Leva cerca de 3 minutos
        </Text.Medium>
      </Section>
      <Section title="Button" row>
        {VARIANTS.map((variant) => (
          <Button key={variant} variant={variant} size="lg" text={variant} />
        ))}
        <Button size="md" text="Agendar" icon="calendar" />
        <Button size="sm" text="Agendar" icon="calendar" />
        <Button text="Enviando" isLoading />
        <Button text="Indisponível" disabled />
      </Section>
      <Section title="IconButton and Spinner" row>
        {VARIANTS.map((variant) => (
          <IconButton key={variant} variant={variant} icon="heart" accessibilityLabel="Favoritar" />
        ))}
        <IconButton size="xs" icon="plus" accessibilityLabel="Adicionar" />
        <Spinner />
        <Spinner size="large" />
      </Section>
      <Section title="Inverted" row dark>
        {VARIANTS.map((variant) => (
          <Button key={variant} variant={variant} text={variant} inverted />
        ))}
        <IconButton icon="heart" accessibilityLabel="Favoritar" inverted />
        <Spinner inverted />
      </Section>
      <Section title="Checkbox, Radio and Switch">
        <Checkbox label="Quero receber lembretes" checked={isChecked} onChange={setIsChecked} />
        <Checkbox label="Indisponível" disabled />
        <Radio label="Por notificação" selected={isChecked} onSelect={() => setIsChecked(true)} />
        <Switch accessibilityLabel="Lembretes" value={isChecked} onValueChange={setIsChecked} />
      </Section>
      <Section title="Select and TextInput">
        <Select
          label="Período"
          placeholder="Escolha um"
          options={PERIODS}
          selected={period}
          onSelectedValueChange={setPeriod}
        />
        <TextInput
          label="Buscar"
          placeholder="Nome ou tema"
          helperText="Por exemplo: ansiedade"
          value={query}
          onChangeText={setQuery}
          iconName={query ? 'close' : 'search'}
          iconLabel="Limpar busca"
          onIconPress={query ? () => setQuery('') : undefined}
        />
        <TextInput label="E-mail" defaultValue="ana@" error="Confira o e-mail: falta a parte depois do @." />
        <TextInput label="Plano" defaultValue="Essencial" disabled />
      </Section>
    </Story>
  );
}
