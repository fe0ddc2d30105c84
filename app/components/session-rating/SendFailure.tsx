import { useAnnouncement } from 'app/hooks/useAnnouncement';
import { RatingColors } from 'mobile-ui/colors/RatingColors';
import { Icon } from 'mobile-ui/corvel/Icon';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';

interface ISendFailureProps {
  title: string;
  subtitle: string;
  /** Adds an icon and aligns the texts left. Without it they are centred. */
  hasIcon?: boolean;
  color?: string;
}

/** Says, within a step, that its answer was not saved. */
export function SendFailure({ title, subtitle, hasIcon, color = RatingColors.failure }: ISendFailureProps) {
  const alignment = !hasIcon && styles.centred;
  useAnnouncement(title, subtitle);
  return (
    <View role="alert" style={styles.row}>
      {hasIcon && <Icon name="circle-x" style={{ color }} />}
      <View style={styles.texts}>
        <Text.Body2 weight="600" color={color} style={alignment}>
          {title}
        </Text.Body2>
        <Text.Body3 color={color} style={alignment}>
          {subtitle}
        </Text.Body3>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: unit(1) },
  texts: { flex: 1 },
  centred: { textAlign: 'center' },
});
