import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { type CorvelColor, resolveColor } from './tokens/resolveColor';
import { useColorMode } from './useColorMode';
import { useComponentTheme } from './useComponentTheme';

interface ISpinnerProps extends Omit<ActivityIndicatorProps, 'color'> {
  color?: CorvelColor;
  inverted?: boolean;
}

export function Spinner({ color, inverted, ...props }: ISpinnerProps) {
  const theme = useComponentTheme('Spinner', useColorMode(inverted));
  return (
    <ActivityIndicator
      aria-label={mobileUITranslation('LOADING')}
      {...props}
      color={resolveColor(color ?? theme.color)}
    />
  );
}
