import { mask } from 'app/utils/mask';
import type { CountryCode, CountryData } from 'mobile-ui/country/CountryData';
import { CountryPicker } from 'mobile-ui/country/CountryPicker';
import { countryOrBrazil } from 'mobile-ui/country/countryOrBrazil';
import { nationalDigits } from 'mobile-ui/country/nationalDigits';
import { useEffect, useEffectEvent, useState } from 'react';
import { LEFT_ICON_WIDTH } from './inputConstants';
import { type IVelmoriTextInputProps, VelmoriTextInput } from './VelmoriTextInput';

export interface PhoneInputProps extends IVelmoriTextInputProps {
  /** Read once. Brazil when absent or unknown. */
  initialCountry?: CountryCode;
  /** Also called with the first country. */
  onChangeCountry?: (country: CountryData) => void;
  incompleteErrorMessages?: string;
  showIncompleteErrorMessages?: boolean;
  /** Answers with an error text, with `true` for an error without one, or with nothing when all is well. */
  externalValidation?: (country: CountryData, value: string) => string | boolean | null | undefined;
  /** An empty field is valid. The `error` prop does not count. */
  onValidationStateChange?: (isValid: boolean) => void;
  searchInputPlaceholder?: string;
  hideCountryArrow?: boolean;
  disableChangeCountry?: boolean;
  modalTopOffset?: number;
}

/** Reports the national number as its country writes it; the dialling code comes with `onChangeCountry`. */
export function VelmoriPhoneInput({
  value = '',
  onChangeText,
  initialCountry,
  onChangeCountry,
  incompleteErrorMessages,
  showIncompleteErrorMessages,
  externalValidation,
  onValidationStateChange,
  error,
  searchInputPlaceholder,
  hideCountryArrow,
  disableChangeCountry,
  modalTopOffset,
  ...inputProps
}: PhoneInputProps) {
  const [country, setCountry] = useState(() => countryOrBrazil(initialCountry));
  const { masks } = country.phone;

  function edit(text: string) {
    onChangeText?.(mask.apply(nationalDigits(text, country), masks));
  }

  const adoptCountry = useEffectEvent(() => {
    onChangeCountry?.(country);
    if (value !== '') edit(value);
  });
  useEffect(() => adoptCountry(), [country.code]);

  const isIncomplete = value !== '' && !mask.isComplete(nationalDigits(value, country), masks);
  const incompleteError = isIncomplete && (incompleteErrorMessages || true);
  const externalError = externalValidation?.(country, value);

  const reportValidity = useEffectEvent(() => {
    onValidationStateChange?.(!incompleteError && !externalError);
  });
  useEffect(() => reportValidity(), [incompleteError, externalError]);

  return (
    <VelmoriTextInput
      autoComplete="tel-national"
      {...inputProps}
      value={value}
      onChangeText={edit}
      error={error || (showIncompleteErrorMessages && incompleteError) || externalError}
      keyboardType="phone-pad"
      textContentType="telephoneNumber"
      dataDetectorTypes="phoneNumber"
      leftIconWidth={LEFT_ICON_WIDTH}
      renderLeftIcon={() => (
        <CountryPicker
          selected={country}
          onChange={setCountry}
          hideLabel
          hideArrow={hideCountryArrow}
          disableChange={disableChangeCountry || inputProps.disabled}
          searchInputPlaceholder={searchInputPlaceholder}
          modalTopOffset={modalTopOffset}
        />
      )}
    />
  );
}
