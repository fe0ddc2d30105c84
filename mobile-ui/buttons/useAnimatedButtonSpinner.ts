import { unit } from 'mobile-ui/grid/unit';
import { processColor, type ViewStyle } from 'react-native';
import type { ButtonRadiusVariants } from './ButtonRadiusVariants';
import type { ButtonSizes } from './ButtonSizes';
import type { ButtonVariants } from './ButtonVariants';
import { buttonRadiusSizes } from './buttonRadiusSizes';
import { buttonSizesStyles } from './buttonSizesStyles';
import { buttonTextSizes } from './buttonTextSizes';
import { interpolateColors } from './interpolateColors';
import { useLoadingMorph } from './useLoadingMorph';

interface IButtonSpinnerOptions {
  loading: boolean;
  disabled: boolean;
  size: ButtonSizes;
  variant: ButtonVariants;
  radiusVariant: ButtonRadiusVariants;
  buttonColor?: string;
  borderWidth?: number;
  /** The caller's own width, which the button keeps while it loads. */
  width?: ViewStyle['width'];
}

const inputRange = [0, 1];

/** The styles of a button that narrows to a pill, loses its fill and border, and shows a spinner while it loads. */
export function useAnimatedButtonSpinner(options: IButtonSpinnerOptions) {
  const { loading, disabled, size, variant, radiusVariant, buttonColor, borderWidth = 0, width } = options;
  const { showLoading, values } = useLoadingMorph(loading, disabled, variant);
  const box = buttonSizesStyles[size];
  const borderRadius = buttonRadiusSizes[radiusVariant];

  const fadingFill = buttonColor && {
    backgroundColor: interpolateColors(values.fill, {
      inputRange,
      outputColorRange: [toTransparent(buttonColor), buttonColor],
    }),
  };
  const thinningBorder = borderWidth > 0 && {
    borderWidth: values.border.interpolate({ inputRange, outputRange: [0, borderWidth] }),
  };

  return {
    showLoading,
    spinnerSize: box.minHeight,
    opacityLoading: values.label.interpolate({ inputRange, outputRange: [1, 0] }),
    textStyles: { opacity: values.label, fontSize: buttonTextSizes[size] },
    containerStyles: {
      ...box,
      borderRadius,
      width: width ?? values.width.interpolate({ inputRange, outputRange: [box.minHeight + unit(3), box.width] }),
    },
    touchableStyes: { borderRadius, ...fadingFill, ...thinningBorder },
  };
}

/** The same colour at alpha 0. A fade to "transparent", which is an unseen black, would pass through grey. */
function toTransparent(color: string): string {
  const argb = Number(processColor(color));
  return `rgba(${(argb >> 16) & 255}, ${(argb >> 8) & 255}, ${argb & 255}, 0)`;
}
