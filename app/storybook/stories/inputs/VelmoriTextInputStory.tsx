import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import Svg, { Path } from 'react-native-svg';
import { SampleField } from './SampleField';

export function VelmoriTextInputStory() {
  const filled = { label: 'Email', defaultValue: 'Initial Value' };
  return (
    <Story>
      <Section title="Default">
        <SampleField label="Email" message="This is a default message" />
      </Section>
      <Section title="Error">
        <SampleField {...filled} error="This is an error message" />
      </Section>
      <Section title="Disabled">
        <SampleField {...filled} disabled />
      </Section>
      <Section title="With icon">
        <SampleField {...filled} label="Username" renderIcon={({ labelColor }) => <PersonIcon color={labelColor} />} />
      </Section>
    </Story>
  );
}

function PersonIcon({ color }: { color: string }) {
  return (
    <Svg width={25} height={24} viewBox="0 0 25 24" color={color}>
      <Path
        fill="currentColor"
        fillRule="evenodd"
        d="M12.5 2a5 5 0 1 0 0 10 5 5 0 0 0 0-10zm0 2a3 3 0 1 0 0 6 3 3 0 0 0 0-6zm-8 18v-2a6 6 0 0 1 6-6h4a6 6 0 0 1 6 6v2h-2v-2a4 4 0 0 0-4-4h-4a4 4 0 0 0-4 4v2z"
      />
    </Svg>
  );
}
