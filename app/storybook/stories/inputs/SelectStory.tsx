import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { Select, type SelectProps } from 'mobile-ui/inputs/Select';
import { useState } from 'react';

export function SelectStory() {
  const chosen = { value: 'test-1' };
  return (
    <Story>
      <SelectCase title="Normal Select" />
      <SelectCase title="Select With Message" {...chosen} message="some tip message" />
      <SelectCase title="Select With Error Message" {...chosen} error="some error message" />
      <SelectCase title="Select Disabled" {...chosen} disabled />
      <SelectCase title="Select Disabled with error" {...chosen} error="some error message" disabled />
    </Story>
  );
}

function SelectCase({ title, value, ...props }: { title: string } & Omit<SelectProps, 'onChangeValue'>) {
  const [chosen, setChosen] = useState(value);
  const options = [1, 2, 3].map((number) => ({ label: `Test ${number}`, value: `test-${number}` }));
  const label = 'Selecione seu estado';
  return (
    <Section title={title}>
      <Select
        {...props}
        label={label}
        placeholder={label}
        options={options}
        value={chosen}
        onChangeValue={(option) => setChosen(option?.value)}
      />
    </Section>
  );
}
