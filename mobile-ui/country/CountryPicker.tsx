/*
 * Shows the chosen country as a button that opens a sheet with the list of countries. The choice
 * belongs to the parent: the sheet hands a new country to `onChange`, and the button changes when
 * the parent passes it back as `selected`. The picker also reports the country it shows, on
 * mounting and when its code changes, so that a parent without a valid selection learns of the
 * fallback.
 */
import { unit } from 'mobile-ui/grid/unit';
import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import type { IModalPortalHandle } from 'mobile-ui/portal/ModalPortal';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { ArrowIndicator } from './ArrowIndicator';
import type { CountryCode, CountryData } from './CountryData';
import { CountryFlag } from './CountryFlag';
import { countryOrBrazil } from './countryOrBrazil';
import { findCountryByCode } from './findCountryByCode';
import { SelectorModal, type SelectorModalProps } from './SelectorModal';

export interface CountryPickerProps extends Pick<SelectorModalProps, 'searchInputPlaceholder' | 'modalTopOffset'> {
  /** Brazil when absent or unknown. */
  selected?: CountryData | CountryCode | null;
  /** Called when the user chooses a country, when the picker first shows one, and whenever `selected` changes it. */
  onChange: (country: CountryData) => void;
  hideFlag?: boolean;
  hideLabel?: boolean;
  hideArrow?: boolean;
  disableChange?: boolean;
  testID?: string;
}

export function CountryPicker({
  selected,
  onChange,
  hideFlag,
  hideLabel,
  hideArrow,
  disableChange,
  testID = 'CountryPicker',
  ...sheetProps
}: CountryPickerProps) {
  const sheet = useRef<IModalPortalHandle>(null);
  // An unknown code such as "XX" becomes Brazil here, and the effect below then reports Brazil to
  // the parent.
  const country = countryOrBrazil(selected);

  // An effect event sees the latest `onChange` and country, so a parent may pass a new function on
  // each render without causing another report.
  const report = useEffectEvent(() => {
    onChange(country);
  });
  // Compares by code, so a new object for the same country reports nothing. A choice that the
  // parent stores is reported twice, by the sheet and then from here, so `onChange` must bear
  // repetition.
  useEffect(() => report(), [country.code]);

  return (
    <>
      <Touchable
        accessibilityLabel={mobileUITranslation('COUNTRY.CHOSEN', { name: country.name })}
        disabled={disableChange}
        style={styles.row}
        testID={testID}
        onPress={() => sheet.current?.open()}
      >
        {!hideFlag && <CountryFlag countryData={country} testID={`${testID}-flag`} />}
        {!hideLabel && (
          <Text.Body1 style={styles.name} testID={`${testID}-label`}>
            {country.name}
          </Text.Body1>
        )}
        {!hideArrow && <ArrowIndicator testID={`${testID}-arrow`} />}
      </Touchable>
      <SelectorModal {...sheetProps} ref={sheet} selected={country} onChange={onChange} testID={`${testID}-modal`} />
    </>
  );
}

// Makes the lookup available to code that has only the component at hand.
CountryPicker.findCountryByCode = findCountryByCode;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: unit(0.8),
    marginLeft: unit(-1),
    padding: unit(2),
    borderRadius: unit(1),
    outlineOffset: unit(-0.5),
  },
  name: { flexShrink: 1 },
});
