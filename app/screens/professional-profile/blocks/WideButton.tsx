import { ButtonRadiusVariants } from 'mobile-ui/buttons/ButtonRadiusVariants';
import { ButtonSizes } from 'mobile-ui/buttons/ButtonSizes';
import { ButtonVariants } from 'mobile-ui/buttons/ButtonVariants';
import type { IMorphingButtonProps } from 'mobile-ui/buttons/IMorphingButtonProps';
import { PrimaryButton } from 'mobile-ui/buttons/PrimaryButton';
import { StyleSheet } from 'react-native';

export function WideButton({ style, ...props }: IMorphingButtonProps) {
  return (
    <PrimaryButton
      {...props}
      size={ButtonSizes.M}
      variant={ButtonVariants.Dark}
      radiusVariant={ButtonRadiusVariants.Square}
      style={[styles.button, style]}
      textStyle={styles.label}
    />
  );
}

const styles = StyleSheet.create({ button: { width: '100%', paddingHorizontal: 0 }, label: { textTransform: 'none' } });
