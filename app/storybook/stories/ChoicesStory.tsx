import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { unit } from 'mobile-ui/grid/unit';
import { Radio } from 'mobile-ui/inputs/Radio';
import { VelmoriCheckbox } from 'mobile-ui/inputs/VelmoriCheckbox';
import { useState } from 'react';

export function ChoicesStory() {
  const [period, setPeriod] = useState('morning');
  const [isSaved, setIsSaved] = useState(false);
  const [isShared, setIsShared] = useState(true);
  return (
    <Story>
      <Section title="Radio">
        <Radio.Group selected={period} onValueChange={setPeriod}>
          <Radio.Button value="morning" label="De manhã" />
          <Radio.Button value="evening" label="À noite" />
          <Radio.Button value="any" label="Tanto faz, desde que seja sempre no mesmo horário" />
        </Radio.Group>
      </Section>
      <Section title="Radio, disabled">
        <Radio.Group selected="weekly" disableAll>
          <Radio.Button value="weekly" label="Toda semana" />
          <Radio.Button value="fortnightly" label="A cada quinze dias" />
        </Radio.Group>
      </Section>
      <Section title="Checkbox" style={{ gap: unit(3) }}>
        <VelmoriCheckbox label="Salvar este cartão" checked={isSaved} onPress={setIsSaved} />
        <VelmoriCheckbox label="Salvar este cartão (desativado)" checked={isSaved} onPress={setIsSaved} disabled />
        <VelmoriCheckbox
          variant="DataSharingScreen"
          size={20}
          label="Compartilhar meu progresso"
          description="Só quem cuida de você vê. Dá para mudar quando quiser."
          forceCheck={isShared}
          onPress={setIsShared}
        />
      </Section>
    </Story>
  );
}
