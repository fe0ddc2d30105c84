/*
 * Puts its children into a box as wide as a number of grid columns.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { GridAmount } from './forThisDevice';
import { gridCol } from './gridCol';
import { gridInfo } from './gridInfo';

interface IColProps {
  /** In columns. */
  width?: GridAmount;
  /** Columns left empty before it. */
  leftPad?: GridAmount;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function Col({ width, leftPad, style, children }: IColProps) {
  // gridCol counts only the gutters between columns, so one more is added: in a window of 360, one
  // empty column takes 70 + 16 = 86 points.
  const offset = leftPad ? { marginLeft: gridCol(leftPad) + gridInfo().gutter } : null;
  return <View style={[style, { width: gridCol(width) }, offset]}>{children}</View>;
}
