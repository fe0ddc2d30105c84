import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { unit } from 'mobile-ui/grid/unit';
import { Select, type SelectProps } from 'mobile-ui/inputs/Select';
import { VelmoriDatePicker } from 'mobile-ui/inputs/VelmoriDatePicker';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

const STATES = Object.entries({
  AC: 'Acre',
  AM: 'Amazonas',
  BA: 'Bahia',
  CE: 'Ceará',
  GO: 'Goiás',
  MG: 'Minas Gerais',
  PA: 'Pará',
  PE: 'Pernambuco',
  RJ: 'Rio de Janeiro',
  RS: 'Rio Grande do Sul',
  SP: 'São Paulo',
}).map(([value, label]) => ({ value, label }));

export function PickersStory() {
  const [date, setDate] = useState(() => new Date());
  return (
    <Story>
      <Section title="Select" style={styles.fields}>
        <Sample label="Estado" placeholder="Escolha o estado" options={STATES} message="Onde você mora hoje." />
        <Sample label="Estado da empresa" value="SP" options={STATES} />
        <Sample label="Período" error="Escolha um período para continuar.">
          <Select.Option value="morning">Manhã</Select.Option>
          <Select.Option value="evening">Noite</Select.Option>
        </Sample>
        <Sample label="Estado do plano" value="BA" options={STATES} disabled />
      </Section>
      <Section title="Date and time">
        <VelmoriDatePicker label="Data" value={date} donePress={setDate} />
        <VelmoriDatePicker label="Horário" mode="time" value={date} donePress={setDate} />
        <VelmoriDatePicker label="Lembrete" value={date} donePress={setDate} error="Escolha um dia que ainda vem." />
      </Section>
    </Story>
  );
}

function Sample({ value, ...props }: Omit<SelectProps, 'onChangeValue'>) {
  const [chosen, setChosen] = useState(value);
  return <Select {...props} value={chosen} onChangeValue={(option) => setChosen(option?.value)} />;
}

const styles = StyleSheet.create({ fields: { paddingTop: unit(3), gap: unit(3) } });
