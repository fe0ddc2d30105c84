import { os } from 'app/platform/os';
import { AnchorButton } from 'mobile-ui/buttons/AnchorButton';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';

interface ISelectHeaderProps {
  title: string;
  doneText?: string;
  onDone: () => void;
}

export function SelectHeader({ title, doneText = mobileUITranslation('KEYBOARD.DONE'), onDone }: ISelectHeaderProps) {
  return (
    <View style={styles.header}>
      <Text.Headline4 role="heading" style={styles.title}>
        {title}
      </Text.Headline4>
      {os.name === 'ios' && <AnchorButton text={doneText} onPress={onDone} />}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: MIN_TOUCH_SIZE,
    paddingHorizontal: unit(3),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Color.Border,
  },
  title: { flex: 1 },
});
