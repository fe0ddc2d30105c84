import { PRIMARY } from 'mobile-ui/legacy/legacyPalette';
import { BORDER_RADIUSES, SPACERS } from 'mobile-ui/legacy/measures';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { BoxVariant } from './BoxVariant';
import { mutedColor } from './mutedColor';

interface IBoxProps extends ViewProps {
  color?: string;
  variant?: BoxVariant;
  /** 0 counts as not given. */
  borderRadius?: number;
}

export function Box({ color = PRIMARY, variant = BoxVariant.Default, borderRadius, style, ...viewProps }: IBoxProps) {
  const look = {
    backgroundColor: variant === BoxVariant.Default ? mutedColor(color) : color,
    borderRadius: borderRadius || BORDER_RADIUSES.pt20,
  };
  return <View {...viewProps} style={[styles.box, look, style]} />;
}

const styles = StyleSheet.create({ box: { padding: SPACERS.pt16, marginBottom: SPACERS.pt20 } });
