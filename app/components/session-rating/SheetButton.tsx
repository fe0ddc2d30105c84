import { ButtonRadiusVariants } from 'mobile-ui/buttons/ButtonRadiusVariants';
import { ButtonVariants } from 'mobile-ui/buttons/ButtonVariants';
import type { IMorphingButtonProps } from 'mobile-ui/buttons/IMorphingButtonProps';
import { PrimaryButton } from 'mobile-ui/buttons/PrimaryButton';
import { type ITextButtonProps, TextButton } from 'mobile-ui/buttons/TextButton';
import { StyleSheet } from 'react-native';

/** The filled button of a rating's step. */
export function SheetButton(props: IMorphingButtonProps) {
  return (
    <PrimaryButton
      variant={ButtonVariants.Dark}
      radiusVariant={ButtonRadiusVariants.Square}
      style={styles.wide}
      {...props}
    />
  );
}

export function SheetTextButton(props: ITextButtonProps) {
  return <TextButton style={styles.wide} {...props} />;
}

const styles = StyleSheet.create({ wide: { width: '100%', paddingHorizontal: 0 } });
