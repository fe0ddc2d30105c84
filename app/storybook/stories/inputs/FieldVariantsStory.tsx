import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { OneTimeCodeInput } from 'mobile-ui/inputs/OneTimeCodeInput';
import { SelectCountryInput } from 'mobile-ui/inputs/SelectCountryInput';
import { VelmoriPasswordInput } from 'mobile-ui/inputs/VelmoriPasswordInput';
import { type PhoneInputProps, VelmoriPhoneInput } from 'mobile-ui/inputs/VelmoriPhoneInput';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SampleField } from './SampleField';

export function FieldVariantsStory() {
  const [password, setPassword] = useState('');
  return (
    <Story>
      <Section title="Password, icon and masks" style={styles.fields}>
        <VelmoriPasswordInput
          label="Senha"
          autoComplete="current-password"
          value={password}
          onChangeText={setPassword}
        />
        <SampleField
          label="Um rótulo comprido demais para caber no campo"
          renderLeftIcon={({ labelColor }) => <Icon name={IconName.Search} size={unit(2.5)} color={labelColor} />}
        />
        <SampleField label="CPF" placeholder="000.000.000-00" maskType="cpf" />
        <SampleField
          label="Data de nascimento"
          keyboardType="number-pad"
          maskType="custom"
          options={{ mask: '99/99/9999' }}
        />
      </Section>
      <Section title="Several lines, and an error that stays" style={styles.fields}>
        <SampleField label="Comentário" placeholder="Conte como foi" multiline />
        <SampleField label="Apelido" error="Este erro fica enquanto você digita." showErrorOnFocus />
      </Section>
      <Section title="Phones" style={styles.fields}>
        <Phone
          label="Celular em Portugal"
          value="91234"
          initialCountry="PT"
          incompleteErrorMessages="Faltam números neste telefone."
          showIncompleteErrorMessages
        />
        <Phone label="Só do Brasil" value="11987654321" disableChangeCountry hideCountryArrow />
        <Phone label="Confirmado" value="2134567890" disabled />
      </Section>
      <Section title="Countries">
        <SelectCountryInput label="Falta escolher" placeholder="Escolha o país" error />
        <SelectCountryInput label="Já confirmada" initialCountry="AO" disabled />
      </Section>
      <Section title="A code that is being checked">
        <OneTimeCodeInput value="482196" disabled isLoading onChange={() => {}} />
      </Section>
    </Story>
  );
}

function Phone({ value, ...props }: PhoneInputProps) {
  const [phone, setPhone] = useState(value);
  return <VelmoriPhoneInput {...props} value={phone} onChangeText={setPhone} />;
}

const styles = StyleSheet.create({ fields: { paddingTop: unit(3), gap: unit(3) } });
