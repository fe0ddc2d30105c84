import { SessionCardColors } from 'mobile-ui/colors/BookingColors';
import { Icon } from 'mobile-ui/corvel/Icon';
import { unit } from 'mobile-ui/grid/unit';
import { CustomMarkdown } from 'mobile-ui/markdown/CustomMarkdown';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';

const STEPS = [
  { icon: 'calendar-time', key: 'TEXT_0' },
  { icon: 'calendar-time', key: 'TEXT_1' },
  { icon: 'list-search', key: 'TEXT_2' },
  { icon: 'check', key: 'TEXT_3' },
] as const;

interface IGuidanceProps {
  textOf: (key: (typeof STEPS)[number]['key']) => string;
  /** Markdown. */
  tip: string;
}

/** The four steps of choosing a time, and a tip. */
export function Guidance({ textOf, tip }: IGuidanceProps) {
  return (
    <View style={styles.guidance}>
      {STEPS.map(({ icon, key }) => (
        <View key={key} style={styles.row}>
          <Icon name={icon} size="sm" color="neutral.dark.400" />
          <Text.Subtitle2 style={styles.fill}>{textOf(key)}</Text.Subtitle2>
        </View>
      ))}
      <View style={[styles.row, styles.tip]}>
        <Icon name="info-circle" color="brand.pure" />
        <View style={styles.fill}>
          <CustomMarkdown content={tip} color="brand.pure" textSize={12} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  guidance: { gap: unit(1) },
  row: { flexDirection: 'row', alignItems: 'center', gap: unit(1) },
  fill: { flex: 1 },
  tip: { marginTop: unit(1), padding: unit(2), borderRadius: unit(1), backgroundColor: SessionCardColors.badgeLight },
});
