import { GENDER_OPTIONS } from 'app/config/account/GENDER_OPTIONS';
import { useTranslation } from 'app/config/translations/useTranslation';
import { Color } from 'mobile-ui/colors/Color';
import { Heading } from 'mobile-ui/corvel/Heading';
import { Icon } from 'mobile-ui/corvel/Icon';
import { Radio } from 'mobile-ui/corvel/Radio';
import { unit } from 'mobile-ui/grid/unit';
import { Sheet } from 'mobile-ui/sheet/Sheet';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface IGenderSelectProps {
  /** The empty text while nothing has been chosen. */
  value: string;
  /** Called each time the sheet closes, with a new choice or without. */
  onPress: (value: string) => void;
}

/** A tag that opens the genders in a sheet. */
export function GenderSelect({ value, onPress }: IGenderSelectProps) {
  const t = useTranslation('TRIAGE.PROFESSIONAL_RECOMMENDATION');
  const [isOpen, setIsOpen] = useState(false);
  const options = [
    { value: GENDER_OPTIONS.MALE, label: t('GENDER_MALE') },
    { value: GENDER_OPTIONS.FEMALE, label: t('GENDER_FEMALE') },
    { value: GENDER_OPTIONS.NON_BINARY, label: t('GENDER_NON_BINARY') },
    { value: GENDER_OPTIONS.ALL, label: t('GENDER_ALL') },
  ];
  const title = t('PLACEHOLDER_SELECT_ITEM');
  const chosen = options.find((option) => option.value === value);
  const text = chosen?.label ?? t('PLACEHOLDER_SELECT');

  function close(reported: string) {
    if (!isOpen) return;
    setIsOpen(false);
    onPress(reported);
  }

  return (
    <>
      <Touchable
        accessibilityLabel={chosen ? `${title}: ${text}` : text}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(true)}
        style={styles.tag}
      >
        <Text.Body2 color={Color.White}>{text}</Text.Body2>
        <Icon name="chevron-down" size={18} style={styles.chevron} />
      </Touchable>
      <Sheet
        visible={isOpen}
        label={title}
        header={<Heading style={styles.title}>{title}</Heading>}
        onDismiss={() => close(value)}
      >
        <View role="radiogroup" aria-label={title} style={styles.options}>
          {options.map((option) => (
            <Radio
              key={option.value}
              label={option.label}
              selected={option === chosen}
              onSelect={() => close(option.value)}
            />
          ))}
        </View>
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  tag: {
    minHeight: MIN_TOUCH_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit(1),
    paddingHorizontal: unit(2),
    borderWidth: 1,
    borderColor: Color.White,
    borderRadius: MIN_TOUCH_SIZE / 2,
  },
  chevron: { color: Color.White },
  title: { paddingHorizontal: unit(3) },
  options: { paddingHorizontal: unit(3), paddingTop: unit(1), paddingBottom: unit(3) },
});
