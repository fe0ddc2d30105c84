import { dayjs } from 'app/utils/dates';
import { ButtonVariants } from 'mobile-ui/buttons/ButtonVariants';
import type { IMorphingButtonProps } from 'mobile-ui/buttons/IMorphingButtonProps';
import { PrimaryButton } from 'mobile-ui/buttons/PrimaryButton';
import { SecondaryButton } from 'mobile-ui/buttons/SecondaryButton';
import { Color } from 'mobile-ui/colors/Color';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet } from 'react-native';

export function CardHeading({ children }: { children: string }) {
  return (
    <Text.Subtitle3 role="heading" align="center">
      {children.toUpperCase()}
    </Text.Subtitle3>
  );
}

export function CardCaption({ children }: { children: string }) {
  return (
    <Text.Body2 height={20} align="center" color={Color.Text.MediumGray}>
      {children}
    </Text.Body2>
  );
}

export function CardError({ children }: { children: string }) {
  return (
    <Text.Body2 role="alert" align="center" color={Color.Semantic.Danger}>
      {children}
    </Text.Body2>
  );
}

interface ICardButtonProps extends IMorphingButtonProps {
  look?: 'filled' | 'outlined' | 'quiet';
}

/** A button as wide as its card. */
export function CardButton({ look = 'filled', text, ...props }: ICardButtonProps) {
  const Button = look === 'outlined' ? SecondaryButton : PrimaryButton;
  return (
    <Button
      accessibilityLabel={text}
      {...props}
      text={text.toUpperCase()}
      variant={look === 'quiet' ? ButtonVariants.Light : ButtonVariants.Dark}
      style={styles.button}
    />
  );
}

export const formatPlanDate = (date: string) => dayjs(date).format('DD/MM/YYYY');

const styles = StyleSheet.create({ button: { width: '100%', paddingHorizontal: 0 } });
