import type { Animated } from 'react-native';

export type InputStatus = 'natural' | 'focused' | 'error' | 'disabled';
type ColorsByStatus = Partial<Record<InputStatus, string>>;

export interface IConstantsOverride {
  borderColor?: ColorsByStatus;
  label?: {
    color?: ColorsByStatus;
    size?: { natural?: number; focused?: number };
    position?: { focused?: number };
  };
  messageColor?: ColorsByStatus;
  valueColor?: ColorsByStatus;
  /** Hexadecimal colours only. */
  backgroundColor?: Omit<ColorsByStatus, 'error'>;
}

/** All that decides how a field looks. */
export interface IInputConditions {
  focused?: boolean;
  hasValue?: boolean;
  disabled?: boolean;
  /** A text, or `true` for the error colours alone. */
  error?: string | boolean | null;
  /** Keeps the error in sight while the person corrects it. By default a focused field hides it. */
  showErrorOnFocus?: boolean;
  constantsOverride?: IConstantsOverride;
}

export interface InputState {
  borderColor: string;
  labelColor: string;
  messageColor: string;
  valueColor: string;
  /** The ground behind the floated label. */
  lineBackground: string;
  interpolations: {
    backgroundColor: string | Animated.AnimatedInterpolation<string>;
    fontSize: number | Animated.AnimatedInterpolation<number>;
    labelMargin: Animated.AnimatedInterpolation<number>;
  };
  /** 0 at rest, 1 focused. */
  animation: Animated.Value;
}
