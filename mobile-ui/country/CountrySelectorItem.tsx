/*
 * Renders one country of the list as an option row, with its flag and its name as the search found
 * it. It holds no state: the list says whether it is selected, and a press hands the whole row
 * back.
 */
import type { FuzzySearchResult } from 'mobile-ui/fuzzy-search/FuzzySearchResult';
import { SearchResultText } from 'mobile-ui/fuzzy-search/SearchResultText';
import { unit } from 'mobile-ui/grid/unit';
import { OptionRow } from 'mobile-ui/inputs/select/OptionRow';
import { StyleSheet, View } from 'react-native';
import type { CountryData } from './CountryData';
import { CountryFlag } from './CountryFlag';

/**
 * A country as the search returns it. `index` is its place in the full table, which
 * `SelectorModal` adds before searching.
 */
export type CountryRow = FuzzySearchResult<CountryData & { index: number }>;

export interface ICountrySelector {
  countryData: CountryRow;
  onChange: (country: CountryRow) => void;
  isSelected?: boolean;
  testID?: string;
}

export function CountrySelectorItem({
  countryData,
  onChange,
  isSelected = false,
  testID = 'CountrySelectorItem',
}: ICountrySelector) {
  return (
    <OptionRow label={countryData.name} isSelected={isSelected} testID={testID} onPress={() => onChange(countryData)}>
      <CountryFlag countryData={countryData} testID={`${testID}-flag`} />
      <View style={styles.name}>
        <SearchResultText {...countryData} labelKey="name" textComponent="Body1" testID={`${testID}-result-item`} />
      </View>
    </OptionRow>
  );
}

/**
 * The name takes the width that the flag leaves, so long names stay inside the row.
 */
const styles = StyleSheet.create({ name: { flex: 1, marginLeft: unit(0.8) } });
