import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { Color } from 'mobile-ui/colors/Color';
import { Toggle } from 'mobile-ui/list-table/Toggle';
import { useState } from 'react';

export function ToggleStory() {
  const [isOn, setIsOn] = useState(false);
  const toggleSwitch = () => setIsOn(!isOn);
  const trackColor = { false: Color.Grays[800], true: Color.DarkTurquoise[700] };

  return (
    <Story>
      <Section title="Always opposite" row>
        <Toggle accessibilityLabel="First" value={isOn} onValueChange={toggleSwitch} />
        <Toggle accessibilityLabel="Second" value={!isOn} onValueChange={toggleSwitch} />
      </Section>
      <Section title="Disabled" row>
        <Toggle accessibilityLabel="Disabled, off" disabled />
        <Toggle accessibilityLabel="Disabled, on" disabled value />
      </Section>
      <Section title="Colours of its own" row>
        <Toggle accessibilityLabel="Coloured" value={!isOn} trackColor={trackColor} onValueChange={toggleSwitch} />
      </Section>
    </Story>
  );
}
