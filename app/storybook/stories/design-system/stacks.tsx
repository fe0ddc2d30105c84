import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';

/** Lengths are points, not grid units. */
interface IStackProps extends Pick<ViewStyle, 'alignItems'> {
  /** The gap between children. */
  space?: number;
  paddingX?: number;
  background?: string;
  children?: ReactNode;
}

export interface IVStackProps extends IStackProps {
  paddingY?: number;
}

type HStackProps = IStackProps & Pick<ViewStyle, 'justifyContent' | 'marginBottom' | 'width'>;

export function VStack({ paddingY, children, ...props }: IVStackProps) {
  return <View style={[styleOf(props), { paddingVertical: paddingY }]}>{children}</View>;
}

/** It wraps, so that no sample is cut on a narrow phone. */
export function HStack({ justifyContent = 'flex-start', marginBottom, width, children, ...props }: HStackProps) {
  const row = { flexDirection: 'row', flexWrap: 'wrap', rowGap: 0, justifyContent, marginBottom, width } as const;
  return <View style={[styleOf(props), row]}>{children}</View>;
}

function styleOf({ space, alignItems, paddingX, background }: IStackProps): ViewStyle {
  return { gap: space, alignItems, paddingHorizontal: paddingX, backgroundColor: background };
}
