/*
 * Lets the user search the countries in a sheet and choose one. The typed query narrows the table
 * to the rows of the list; pressing a row reports it and closes the sheet. The query is kept in
 * this component, so it would survive the closing of the sheet if `onClose` did not clear it. The
 * selection is the parent's and merely marks a row here.
 */
import { Color } from 'mobile-ui/colors/Color';
import { useFuzzySearch } from 'mobile-ui/fuzzy-search/useFuzzySearch';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { VelmoriTextInput } from 'mobile-ui/inputs/VelmoriTextInput';
import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import { type IModalPortalHandle, ModalPortal } from 'mobile-ui/portal/ModalPortal';
import { Text } from 'mobile-ui/typography/Text';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard, StyleSheet, type TextInput, View } from 'react-native';
import { CountriesData } from './CountriesData';
import type { CountryCode, CountryData } from './CountryData';
import { type CountryRow, CountrySelectorItem } from './CountrySelectorItem';

export interface SelectorModalProps {
  selected?: CountryData | null;
  onChange: (country: CountryRow) => void;
  searchInputPlaceholder?: string;
  /** The countries to leave out. */
  filterCountries?: readonly CountryCode[];
  modalTopOffset?: number;
  testID?: string;
  ref?: Ref<IModalPortalHandle>;
}

/**
 * Numbered once at load, before any filter, so `index` does not shift when countries are left out.
 */
const COUNTRIES = CountriesData.map((country, index) => ({ ...country, index }));
/**
 * The list draws this many rows at first, enough to fill the sheet, and leaves the rest for later.
 */
const ROWS_ON_A_SCREEN = 18;

/** The sheet with the searchable list of countries. */
export function SelectorModal({
  selected,
  onChange,
  searchInputPlaceholder = mobileUITranslation('COUNTRY.SEARCH'),
  filterCountries,
  modalTopOffset,
  testID = 'SelectorModal',
  ref,
}: SelectorModalProps) {
  const sheet = useRef<IModalPortalHandle>(null);
  const searchField = useRef<TextInput>(null);
  // The caller gets a handle with just `open` and `close`. Both read `sheet.current` when called,
  // so the empty dependency list cannot leave them with an old sheet.
  useImperativeHandle(ref, () => ({ open: () => sheet.current?.open(), close: () => sheet.current?.close() }), []);

  const [query, setQuery] = useState('');
  // Without `filterCountries` the optional call gives `undefined`, and so all countries stay.
  const searchableList = COUNTRIES.filter(({ code }) => !filterCountries?.includes(code));
  const rows = useFuzzySearch(query, { searchableList, key: 'name' });

  // Reports first and closes afterwards; the closing in turn clears the search through `onClose`.
  function choose(country: CountryRow) {
    onChange(country);
    sheet.current?.close();
  }

  // Runs when the sheet has opened. If there is no field to take the focus, a keyboard left up by
  // the screen below is put away instead of covering the list.
  function focusSearch() {
    if (searchField.current) searchField.current.focus();
    else Keyboard.dismiss();
  }

  // Gives up the focus, and with it the keyboard, then empties the query so that the next opening
  // starts with the full list.
  function forgetSearch() {
    searchField.current?.blur();
    setQuery('');
  }

  return (
    <ModalPortal
      ref={sheet}
      label={mobileUITranslation('COUNTRY.CHOOSE')}
      // 0, on a phone without an inset, would cover the whole screen: the sheet's default leaves a strip to tap on.
      modalTopOffset={modalTopOffset || undefined}
      onOpen={focusSearch}
      onClose={forgetSearch}
      HeaderComponent={
        <View style={styles.header} testID={`${testID}-header`}>
          <VelmoriTextInput
            ref={searchField}
            value={query}
            onChangeText={setQuery}
            placeholder={searchInputPlaceholder}
            forceShowPlaceholder
            autoComplete="off"
            autoCorrect={false}
            returnKeyType="search"
            renderLeftIcon={({ labelColor }) => <Icon name={IconName.Search} size={unit(2.5)} color={labelColor} />}
            testID={`${testID}-search-input`}
          />
        </View>
      }
      flatListProps={{
        testID,
        role: 'radiogroup',
        data: rows,
        initialNumToRender: ROWS_ON_A_SCREEN,
        contentContainerStyle: styles.list,
        // Codes are unique in the table, so a row keeps its identity while the search reorders the
        // list.
        keyExtractor: ({ code }) => code,
        ListEmptyComponent: NothingFound,
        // Selection is compared by code, because the rows are copies of the table's entries and
        // would not equal `selected` as objects.
        renderItem: ({ item }) => (
          <CountrySelectorItem
            countryData={item}
            isSelected={item.code === selected?.code}
            onChange={choose}
            testID={`${testID}-${item.code}`}
          />
        ),
      }}
    />
  );
}

/**
 * Defined outside `SelectorModal` so that the list gets the same component on each render and need
 * not mount it anew with every letter typed.
 */
function NothingFound() {
  return (
    <Text.Body1 role="status" align="center" color={Color.Text.MediumGray} style={styles.nothingFound}>
      {mobileUITranslation('COUNTRY.NOT_FOUND')}
    </Text.Body1>
  );
}

const styles = StyleSheet.create({
  header: {
    padding: unit(3),
    paddingTop: unit(1),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Color.Grays[600],
  },
  list: { paddingHorizontal: unit(3), paddingBottom: unit(9) },
  nothingFound: { paddingVertical: unit(4) },
});
