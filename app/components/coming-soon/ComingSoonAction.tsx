import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import type { IconName } from 'mobile-ui/icons/IconName';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet } from 'react-native';

interface IComingSoonActionProps {
  icon: IconName;
  label: string;
  onPress: () => void;
}

/** Something that already works on a screen that is otherwise still to come. */
export function ComingSoonAction({ icon, label, onPress }: IComingSoonActionProps) {
  return (
    <Touchable style={styles.row} accessibilityLabel={label} onPress={onPress}>
      <Icon name={icon} size={unit(3)} />
      <Text.Subtitle3 style={styles.label}>{label}</Text.Subtitle3>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit(2),
    padding: unit(2),
    overflow: 'hidden',
    borderRadius: unit(2),
    borderWidth: 1,
    borderColor: Color.Background[300],
    backgroundColor: Color.Background.White,
  },
  label: { flex: 1 },
});
