import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import type { CountryData } from 'mobile-ui/country/CountryData';
import { CountryPicker } from 'mobile-ui/country/CountryPicker';
import { unit } from 'mobile-ui/grid/unit';
import { SelectCountryInput } from 'mobile-ui/inputs/SelectCountryInput';
import { type PhoneInputProps, VelmoriPhoneInput } from 'mobile-ui/inputs/VelmoriPhoneInput';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

export function PhoneAndCountryStory() {
  const [country, setCountry] = useState<CountryData>();
  return (
    <Story>
      <Section title="Phone" style={styles.fields}>
        <Phone label="Celular" message="Você vai receber um código por SMS." />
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
      <Section title="Country field">
        <SelectCountryInput label="Nacionalidade" placeholder="Escolha o país" filterCountries={['BR']} />
        <SelectCountryInput label="Falta escolher" placeholder="Escolha o país" error />
        <SelectCountryInput label="Já confirmada" initialCountry="AO" disabled />
      </Section>
      <Section title="Country picker">
        <CountryPicker selected={country} onChange={setCountry} />
      </Section>
    </Story>
  );
}

function Phone({ value, ...props }: PhoneInputProps) {
  const [phone, setPhone] = useState(value);
  return <VelmoriPhoneInput {...props} value={phone} onChangeText={setPhone} />;
}

const styles = StyleSheet.create({ fields: { paddingTop: unit(3), gap: unit(3) } });
