import checkedPicture from 'app/assets/images/checkbox.svg';
import uncheckedPicture from 'app/assets/images/checkbox_unchecked.svg';
import { SearchResultScreenTestIDs } from 'app/components/professional/SearchTestIDs';
import { RippleTouchable } from 'app/components/touchable/RippleTouchable';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { VelmoriImage } from 'mobile-ui/image/VelmoriImage';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import type { IFilterOption } from './filterSections';

interface ISearchFilterSectionProps {
  title: string;
  options: IFilterOption[];
  isFolded: boolean;
  /** Folds or unfolds it. */
  onFold: () => void;
  onPress: (option: IFilterOption) => void;
}

export function SearchFilterSection({ title, options, isFolded, onFold, onPress }: ISearchFilterSectionProps) {
  const suffix = `-${title.replace(/\s/g, '')}`;
  // Folded, a section would otherwise hide that it narrows the search.
  const chosen = options.filter(({ checked }) => checked).map(({ label }) => label);
  return (
    <View style={styles.section} testID={SearchResultScreenTestIDs.SearchFilterSection + suffix}>
      <RippleTouchable
        aria-expanded={!isFolded}
        onPress={onFold}
        style={styles.header}
        testID={SearchResultScreenTestIDs.SearchFilterSectionButton + suffix}
      >
        <View style={styles.label}>
          <Text.Headline4 size={19} weight="600">
            {title}
          </Text.Headline4>
          {isFolded && chosen.length > 0 && (
            <Text.Body2 color={Color.Primary} numberOfLines={1}>
              {chosen.join(', ')}
            </Text.Body2>
          )}
        </View>
        <Icon name={IconName.BottomAngle} size={15} color={Color.Text.MediumGray} />
      </RippleTouchable>
      {!isFolded &&
        options.map((option, index) => (
          <RippleTouchable
            key={option.id}
            role="checkbox"
            aria-checked={option.checked}
            accessibilityLabel={option.label}
            onPress={() => onPress(option)}
            style={[styles.option, index < options.length - 1 && styles.divided]}
            testID={option.label}
          >
            <Text.Body1 style={styles.label}>{option.label}</Text.Body1>
            <FilterCheckbox {...option} />
          </RippleTouchable>
        ))}
    </View>
  );
}

function FilterCheckbox({ label, checked }: IFilterOption) {
  const testID = `Checkbox ${label}${checked ? '-checked' : ''}`;
  return <VelmoriImage source={checked ? checkedPicture : uncheckedPicture} style={styles.checkbox} testID={testID} />;
}

const hairline = { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: Color.Grays[400] };

const styles = StyleSheet.create({
  section: hairline,
  header: { minHeight: unit(8), flexDirection: 'row', alignItems: 'center', gap: unit(2), paddingHorizontal: unit(2) },
  option: { minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: unit(2), marginHorizontal: unit(2) },
  divided: hairline,
  label: { flex: 1 },
  checkbox: { width: 25, height: 25 },
});
