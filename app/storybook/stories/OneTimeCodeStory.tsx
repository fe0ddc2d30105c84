import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { OneTimeCodeInput, type OneTimeCodeInputProps } from 'mobile-ui/inputs/OneTimeCodeInput';
import { useState } from 'react';

export function OneTimeCodeStory() {
  return (
    <Story>
      <Section title="Empty">
        <Sample message="Enviamos o código por SMS." />
      </Section>
      <Section title="In groups">
        <Sample value="4821" separateInGroups concatSeparators="dash" />
      </Section>
      <Section title="Refused">
        <Sample value="482196" error="Esse código não confere. Tente de novo." />
      </Section>
      <Section title="Being checked">
        <Sample value="482196" disabled isLoading />
      </Section>
    </Story>
  );
}

function Sample({ value = '', ...props }: Partial<OneTimeCodeInputProps>) {
  const [code, setCode] = useState(value);
  return <OneTimeCodeInput {...props} value={code} onChange={setCode} />;
}
