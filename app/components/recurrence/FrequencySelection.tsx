import { Frequency } from 'app/services/recurrence/Frequency';
import { Select } from 'mobile-ui/corvel/Select';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { recurrenceTranslation as t } from './recurrenceTranslation';

interface IFrequencySelectionProps {
  options?: { label: string; value: string }[];
  selected?: string;
  placeholder?: string;
  onSelectedValueChange: (value: string) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** If given, `label` is the text of a first entry, which chooses nothing. */
export function normalizeFrequencyOptions(label?: string) {
  const options = Object.values(Frequency).map((value) => ({ label: t(`CARD.FREQUENCY.${value}`), value }));
  return label ? [{ label, value: '' }, ...options] : options;
}

export function FrequencySelection({ options, style, testID = 'Frequency', ...select }: IFrequencySelectionProps) {
  return (
    <View style={style} testID={`${testID}-selection-container`}>
      <Select
        {...select}
        options={options ?? normalizeFrequencyOptions()}
        accessibilityLabel={t('CARD.FREQUENCY_LABEL')}
        nativeID={`${testID}-frequency-select`}
        testID={`${testID}-select`}
      />
    </View>
  );
}
