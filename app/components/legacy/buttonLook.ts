import { os } from 'app/platform/os';
import { DEFAULT_THEME } from 'mobile-ui/legacy/DEFAULT_THEME';
import { makeColorBatch } from 'mobile-ui/legacy/makeColorBatch';
import { BORDER_RADIUSES, BORDER_WIDTHS } from 'mobile-ui/legacy/measures';
import type { ViewStyle } from 'react-native';
import { ButtonVariant } from './ButtonVariant';
import { mutedColor } from './mutedColor';

interface IButtonLook {
  fill: string;
  ink: string;
  edge: ViewStyle;
}

const { Surface } = DEFAULT_THEME;
const [WHITE] = Surface.fill.values;
const [BLACK] = Surface.elements.Surface.main.values;

const border = (borderColor: string) => ({ borderWidth: BORDER_WIDTHS.pt1, borderColor });

export function buttonLook(variant: ButtonVariant, color: string, height: number): IButtonLook {
  const rounded = { borderRadius: BORDER_RADIUSES.pt8 };
  const pill = { borderRadius: height / 2 };

  switch (variant) {
    case ButtonVariant.Default:
      return { fill: mutedColor(color), ink: color, edge: { ...rounded, ...border(color) } };
    case ButtonVariant.DefaultDimmed:
      return { fill: mutedColor(color), ink: color, edge: rounded };
    case ButtonVariant.InDarkBackground:
    case ButtonVariant.JustText:
      return { fill: WHITE, ink: color, edge: pill };
    case ButtonVariant.FullyColored: {
      const { isLight } = makeColorBatch([color]);
      const lift = os.name === 'android' ? { elevation: 3 } : isLight && border(Surface.darkBorder.values[0]);
      return { fill: color, ink: isLight ? BLACK : WHITE, edge: { ...pill, ...lift } };
    }
  }
}
