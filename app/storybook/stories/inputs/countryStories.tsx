import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { Button } from 'mobile-ui/corvel/Button';
import type { CountryData } from 'mobile-ui/country/CountryData';
import { CountryPicker } from 'mobile-ui/country/CountryPicker';
import { findCountryByCode } from 'mobile-ui/country/findCountryByCode';
import { type ISelectCountryInputHandle, SelectCountryInput } from 'mobile-ui/inputs/SelectCountryInput';
import { VelmoriPhoneInput } from 'mobile-ui/inputs/VelmoriPhoneInput';
import { Text } from 'mobile-ui/typography/Text';
import { useRef, useState } from 'react';

const COUNTRY_SEARCH = { searchInputPlaceholder: 'Busque por seu país' };

export function CountryInputStory() {
  const [country, setCountry] = useState<CountryData>();
  const plain = useRef<ISelectCountryInputHandle>(null);
  const preset = useRef<ISelectCountryInputHandle>(null);
  const filtered = useRef<ISelectCountryInputHandle>(null);
  const field = { ...COUNTRY_SEARCH, label: 'Nacionalidade', placeholder: 'Selecione o país', onChange: setCountry };

  function cleanAll() {
    for (const input of [plain, preset, filtered]) input.current?.clean();
  }

  return (
    <Story>
      <Section title="Selected Country">
        <Text.Body1>{`Code: ${country?.code ?? '-'}\nName: ${country?.name ?? '-'}`}</Text.Body1>
        <Button text="Clean All" size="lg" variant="outline" onPress={cleanAll} />
      </Section>
      <Section title="Default">
        <SelectCountryInput {...field} ref={plain} />
        <Button text="OpenModal" size="lg" variant="outline" onPress={() => plain.current?.openCountrySearch()} />
      </Section>
      <Section title="InitialCountry = BR">
        <SelectCountryInput
          {...field}
          ref={preset}
          initialCountry="BR"
          placeholder="Selecione o país - InitialCountry"
        />
      </Section>
      <Section title="Filter Country = BR">
        <SelectCountryInput {...field} ref={filtered} filterCountries={['BR']} />
      </Section>
    </Story>
  );
}

export function VelmoriPhoneInputStory() {
  const [phone, setPhone] = useState<string>();
  return (
    <Story>
      <Section title="Phone Input">
        <VelmoriPhoneInput
          {...COUNTRY_SEARCH}
          label="Telefone"
          message="Voce receberá um código de confirmação via SMS"
          incompleteErrorMessages="Por favor, informe um telefone válido"
          initialCountry="BR"
          value={phone}
          onChangeText={setPhone}
        />
      </Section>
    </Story>
  );
}

export function CountryPickerStory() {
  const [country, setCountry] = useState(() => findCountryByCode('BR'));
  return (
    <Story>
      <Section title="Country Picker">
        <CountryPicker {...COUNTRY_SEARCH} selected={country} onChange={setCountry} />
      </Section>
    </Story>
  );
}
