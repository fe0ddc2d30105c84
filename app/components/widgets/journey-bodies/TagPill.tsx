import type { JourneyTag } from 'app/services/journeys/JourneyCard';
import { WidgetColors } from 'mobile-ui/colors/WidgetColors';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** A status in the server's words and colours. */
export function TagPill({ tag, style }: { tag?: JourneyTag | null; style?: StyleProp<ViewStyle> }) {
  if (!tag?.text) return null;
  return (
    <View style={[styles.pill, { backgroundColor: tag.bgColor || WidgetColors.Fill }, style]}>
      <Text.Body2 height={unit(3)} align="center" color={tag.color}>
        {tag.text}
      </Text.Body2>
    </View>
  );
}

const styles = StyleSheet.create({ pill: { paddingHorizontal: unit(1), borderRadius: unit(2) } });
