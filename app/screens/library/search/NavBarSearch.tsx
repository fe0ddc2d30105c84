import { LumoActivityIndicator } from 'app/components/legacy/LumoActivityIndicator';
import { useTranslation } from 'app/config/translations/useTranslation';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { getFontFamily } from 'mobile-ui/typography/getFontFamily';
import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { LibrarySearchTestIDS } from './LibrarySearchTestIDS';
import { SearchKeywordSource } from './useLibrarySearch';

interface INavBarSearchProps {
  value: string;
  isLoading: boolean;
  onChangeText: (text: string, source: SearchKeywordSource) => void;
  onSubmit: () => void;
  onClear: () => void;
}

/** The bar of the search, with its field in white on the brand colour. */
export function NavBarSearch({ value, isLoading, onChangeText, onSubmit, onClear }: INavBarSearchProps) {
  const t = useTranslation('LIBRARY.SEARCH');
  const [isFocused, setIsFocused] = useState(false);

  return (
    <View style={styles.top}>
      <NavBar title={t('NAV_TITLE')} />
      <View style={[styles.field, isFocused && styles.focused]}>
        <Icon name={IconName.Search} size={20} color={Color.White} />
        <TextInput
          testID={LibrarySearchTestIDS.InputSearch}
          aria-label={t('NAV_TITLE')}
          value={value}
          placeholder={t('INPUT_PLACEHOLDER')}
          placeholderTextColor={Color.White}
          selectionColor={Color.Majorelle[200]}
          autoCapitalize="none"
          returnKeyType="search"
          style={styles.input}
          onChangeText={(text) => onChangeText(text, SearchKeywordSource.Manual)}
          onSubmitEditing={onSubmit}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
        />
        {value !== '' &&
          (isLoading ? (
            <LumoActivityIndicator size="small" color={Color.White} />
          ) : (
            <Touchable accessibilityLabel={t('CLEAR_KEYWORD')} borderless hitSlop={10} onPress={onClear}>
              <Icon name={IconName.Close} size={24} color={Color.White} />
            </Touchable>
          ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  top: { paddingBottom: unit(2), backgroundColor: Color.Primary },
  field: {
    height: unit(6),
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit(1),
    marginTop: unit(1),
    marginHorizontal: unit(2),
    paddingHorizontal: unit(2),
    borderWidth: 1,
    borderRadius: unit(3),
    borderColor: Color.Majorelle[200],
  },
  focused: { borderColor: Color.White, backgroundColor: Color.Majorelle[600] },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    fontFamily: getFontFamily({ weight: 400 }),
    fontSize: 16,
    color: Color.White,
    // No outline of its own: the box around the input shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
