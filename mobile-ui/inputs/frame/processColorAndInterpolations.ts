import { Color } from 'mobile-ui/colors/Color';
import {
  BACKGROUND_DISABLED,
  BACKGROUND_FOCUSED,
  BACKGROUND_NATURAL,
  LABEL_FOCUSED_POSITION,
  LABEL_SIZE_FOCUSED,
  LABEL_SIZE_NATURAL,
  VALUE_COLOR_DISABLED,
  VALUE_COLOR_NATURAL,
} from 'mobile-ui/inputs/inputConstants';
import type { Animated } from 'react-native';
import type { IInputConditions, InputState } from './InputState';
import { inputStatus } from './inputStatus';

const { Primary, Semantic, Text } = Color;

const DEFAULT_COLORS = {
  natural: { border: Color.Border, label: Text.SoftGray, message: Text.MediumGray },
  focused: { border: Primary, label: Primary, message: Primary },
  error: { border: Semantic.Danger, label: Semantic.Danger, message: Semantic.Danger },
  disabled: { border: Color.Background[500], label: Text.SoftGray, message: Text.SoftGray },
};

export function processColorAndInterpolations(field: IInputConditions & { animation: Animated.Value }): InputState {
  const { animation, disabled, hasValue, constantsOverride } = field;
  const { borderColor, label, messageColor, valueColor, backgroundColor } = constantsOverride ?? {};
  const status = inputStatus(field);

  const defaultValueColor = status === 'disabled' ? VALUE_COLOR_DISABLED : (valueColor?.natural ?? VALUE_COLOR_NATURAL);
  const backgrounds = {
    natural: backgroundColor?.natural ?? BACKGROUND_NATURAL,
    focused: backgroundColor?.focused ?? BACKGROUND_FOCUSED,
    disabled: backgroundColor?.disabled ?? BACKGROUND_DISABLED,
  };
  const floatedSize = label?.size?.focused ?? LABEL_SIZE_FOCUSED;
  const restingSize = hasValue ? floatedSize : (label?.size?.natural ?? LABEL_SIZE_NATURAL);
  const floatedOffset = label?.position?.focused ?? LABEL_FOCUSED_POSITION;

  const onFocus = (outputRange: number[] | string[]) => animation.interpolate({ inputRange: [0, 1], outputRange });

  return {
    borderColor: borderColor?.[status] ?? DEFAULT_COLORS[status].border,
    labelColor: label?.color?.[status] ?? DEFAULT_COLORS[status].label,
    messageColor: messageColor?.[status] ?? DEFAULT_COLORS[status].message,
    valueColor: valueColor?.[status] ?? defaultValueColor,
    lineBackground: backgrounds[status === 'error' ? 'natural' : status],
    interpolations: {
      backgroundColor: disabled ? backgrounds.disabled : onFocus([backgrounds.natural, backgrounds.focused]),
      fontSize: disabled ? restingSize : onFocus([restingSize, floatedSize]),
      labelMargin: onFocus([hasValue ? floatedOffset : 0, floatedOffset]),
    },
    animation,
  };
}
