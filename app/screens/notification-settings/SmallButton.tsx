import { ButtonSizes } from 'mobile-ui/buttons/ButtonSizes';
import { ButtonVariants } from 'mobile-ui/buttons/ButtonVariants';
import { SecondaryButton } from 'mobile-ui/buttons/SecondaryButton';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet } from 'react-native';

export function SmallButton({ text, onPress }: { text: string; onPress: () => unknown }) {
  return (
    <SecondaryButton
      text={text}
      onPress={onPress}
      variant={ButtonVariants.Dark}
      size={ButtonSizes.S}
      style={styles.button}
      textStyle={styles.label}
    />
  );
}

const styles = StyleSheet.create({
  button: { width: '40%', minWidth: unit(17), marginTop: unit(0.5), paddingHorizontal: 0 },
  label: { textTransform: 'none' },
});
