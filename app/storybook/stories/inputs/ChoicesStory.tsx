import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Radio } from 'mobile-ui/inputs/Radio';
import { VelmoriCheckbox } from 'mobile-ui/inputs/VelmoriCheckbox';
import { Toggle } from 'mobile-ui/list-table/Toggle';
import { useState } from 'react';

const TRACK = { false: Color.Grays[800], true: Color.DarkTurquoise[700] };

export function ChoicesStory() {
  const [isOn, setIsOn] = useState(true);
  const [isSaved, setIsSaved] = useState(false);
  const [isShared, setIsShared] = useState(true);
  return (
    <Story>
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
      <Section title="Toggle: disabled, and in colours of its own" row>
        <Toggle accessibilityLabel="Disabled, off" disabled />
        <Toggle accessibilityLabel="Disabled, on" disabled value />
        <Toggle accessibilityLabel="Coloured" value={isOn} trackColor={TRACK} onValueChange={setIsOn} />
      </Section>
    </Story>
  );
}
