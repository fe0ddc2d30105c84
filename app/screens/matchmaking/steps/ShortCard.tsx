import { selectableCardLook, selectedCardLook } from 'app/screens/matchmaking/components/cardLook';
import { baseTokens } from 'mobile-ui/corvel/tokens/baseTokens';
import { unit } from 'mobile-ui/grid/unit';
import { useScreenDimensions } from 'mobile-ui/responsive/useScreenDimensions';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface IShortCardProps {
  item: { text: string; isSelected: boolean };
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A choice in plain words, narrow enough for two in a row. */
export function ShortCard({ item, onPress, style, testID = 'ShortCard' }: IShortCardProps) {
  const width = (useScreenDimensions().width - unit(8)) / 2;
  return (
    <Touchable
      role="checkbox"
      aria-checked={item.isSelected}
      accessibilityLabel={item.text}
      style={[styles.card, { width }, item.isSelected && selectedCardLook, style]}
      testID={testID}
      onPress={onPress}
    >
      <Text.Body1 weight="600" color={baseTokens.color.neutral.dark[300]}>
        {item.text}
      </Text.Body1>
    </Touchable>
  );
}

const styles = StyleSheet.create({ card: { ...selectableCardLook, justifyContent: 'center' } });
