import type { JourneyCardWidget } from 'app/services/journeys/JourneyCard';
import { unit } from 'mobile-ui/grid/unit';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** The stripe and the styles that the server asks for on the title column. */
export function accentOf(meta: JourneyCardWidget['meta']): StyleProp<ViewStyle> {
  const { borderLeftColor, leftStyle } = meta ?? {};
  return [borderLeftColor ? { borderLeftColor, borderLeftWidth: unit(0.5) } : undefined, leftStyle];
}

export const journeyWidgetStyles = StyleSheet.create({
  /** A card that is only as high as its few lines. */
  entry: { minHeight: 75, justifyContent: 'center', marginBottom: 0, paddingVertical: unit(2) },
  emptyEntry: { minHeight: 54, paddingVertical: 0 },
  entryTitles: { flex: 1, minWidth: 200, minHeight: 0, paddingVertical: 0, paddingRight: unit(1) },
  /** The right column stands in the row instead of lying over it. */
  beside: { position: 'relative', flexShrink: 1, marginRight: unit(2) },
  centred: { justifyContent: 'center' },
});
