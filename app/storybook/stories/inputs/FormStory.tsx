import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { Form } from 'mobile-ui/form/Form';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet } from 'react-native';
import { SampleField } from './SampleField';

export function FormStory() {
  const part = { jumpToPreviousOnBackSpace: true, jumpToNextOnFill: true, containerStyle: styles.fill };
  return (
    <Story>
      <Form>
        <Section title="The focus follows the typing" style={styles.row}>
          <SampleField {...part} label="Dia" placeholder="00" tabindex={0} maxLength={2} />
          <SampleField {...part} label="Mês" placeholder="00" tabindex={1} maxLength={2} />
          <SampleField {...part} label="Ano" placeholder="0000" tabindex={2} maxLength={4} />
        </Section>
      </Form>
    </Story>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: unit(1) }, fill: { flex: 1 } });
