import { ChipsButton } from 'app/components/chips/ChipsButton';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet, View } from 'react-native';

interface IToggleChipButtonProps {
  value: string;
  text: string;
  isActive: boolean;
  disabled: boolean;
  onPress: (value: string) => void;
}

export function ToggleChipButton({ value, text, onPress, ...chip }: IToggleChipButtonProps) {
  return (
    <View style={styles.place}>
      <ChipsButton {...chip} text={text} testID={text} accessibilityLabel={text} onPress={() => onPress(value)} />
    </View>
  );
}

const styles = StyleSheet.create({ place: { margin: unit(1) } });
