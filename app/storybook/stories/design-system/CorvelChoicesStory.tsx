import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { Checkbox } from 'mobile-ui/corvel/Checkbox';
import { Radio } from 'mobile-ui/corvel/Radio';
import { Switch } from 'mobile-ui/corvel/Switch';
import { useState } from 'react';

const CHANNELS = ['Por notificação', 'Por e-mail'];

export function CorvelChoicesStory() {
  const [isChecked, setIsChecked] = useState(true);
  const [channel, setChannel] = useState(CHANNELS[0]);
  const [isOn, setIsOn] = useState(true);
  return (
    <Story>
      <Section title="Checkbox">
        <Checkbox label="Quero receber lembretes" checked={isChecked} onChange={setIsChecked} />
        <Checkbox label="Indisponível" disabled />
      </Section>
      <Section title="Radio">
        {CHANNELS.map((label) => (
          <Radio key={label} label={label} selected={label === channel} onSelect={() => setChannel(label)} />
        ))}
      </Section>
      <Section title="Switch" row>
        <Switch accessibilityLabel="Lembretes" value={isOn} onValueChange={setIsOn} />
      </Section>
    </Story>
  );
}
