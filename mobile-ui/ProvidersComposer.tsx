import type { ComponentType, ElementType, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type ProviderEntry = ComponentType<{ children: ReactNode }> | readonly [provider: ElementType, props: object];

interface IProvidersComposerProps {
  /** The first is the outermost. */
  providers: readonly ProviderEntry[];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function ProvidersComposer({ providers, style, children }: IProvidersComposerProps) {
  return <View style={style}>{providers.reduceRight(wrap, children)}</View>;
}

function wrap(children: ReactNode, entry: ProviderEntry): ReactNode {
  const [Provider, props] = Array.isArray(entry) ? entry : [entry, {}];
  return <Provider {...props}>{children}</Provider>;
}
