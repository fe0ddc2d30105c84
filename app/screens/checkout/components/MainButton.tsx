import { ButtonVariants } from 'mobile-ui/buttons/ButtonVariants';
import { type IPrimaryButtonProps, PrimaryButton } from 'mobile-ui/buttons/PrimaryButton';
import { StyleSheet } from 'react-native';

/** The one filled button of a checkout screen, as wide as its parent. */
export function MainButton({ style, ...button }: IPrimaryButtonProps) {
  return <PrimaryButton {...button} variant={ButtonVariants.Dark} style={[styles.wide, style]} />;
}

const styles = StyleSheet.create({ wide: { width: '100%', paddingHorizontal: 0 } });
