import { ProgressCircle } from 'app/components/widgets/progress/ProgressCircle';
import { I18n } from 'app/config/translations/I18n';
import { Color } from 'mobile-ui/colors/Color';
import { WidgetColors } from 'mobile-ui/colors/WidgetColors';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';

interface ProgressRing {
  /** 0 is the outermost. */
  place: number;
  color: string;
  /** 0 to 1. */
  progress: number;
  count: number;
  label: string;
}

interface IProgressChartProps {
  rings: ProgressRing[];
  percentage: number;
  strokeWidth?: number;
}

const SIZE = 100;
const RING_PITCH = 10;

/** Rings around a journey's percentage, with their legend. It stands on the brand colour. */
export function ProgressChart({ rings, percentage, strokeWidth }: IProgressChartProps) {
  if (rings.length === 0) return <View style={styles.row} />;
  return (
    <View style={styles.row}>
      <View
        accessible
        role="img"
        aria-label={I18n.t('MY_JOURNEYS.PROGRESS_CHART.SPOKEN', { percentage })}
        style={styles.chart}
      >
        <Svg width={SIZE} height={SIZE} style={styles.rings}>
          {rings.map(({ place, color, progress }) => (
            <ProgressCircle
              key={place}
              size={SIZE - 2 * place * RING_PITCH}
              extraX={place * RING_PITCH}
              extraY={place * RING_PITCH}
              width={strokeWidth}
              stroke={color}
              progress={progress}
            />
          ))}
        </Svg>
        <Text.Body1 weight="600" color={Color.White} allowFontScaling={false}>{`${percentage}%`}</Text.Body1>
      </View>
      <View style={styles.legend}>
        {rings.map(({ place, color, count, label }) => (
          <View key={place} accessible style={styles.entry}>
            <View style={[styles.swatch, { borderColor: color }]} />
            <Text.Body1 weight="700" color={Color.White} style={styles.count}>
              {count}
            </Text.Body1>
            <Text.Body1 color={WidgetColors.PaleLilac} style={styles.label}>
              {label}
            </Text.Body1>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 120, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  chart: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  rings: { position: 'absolute' },
  legend: { flexShrink: 1, gap: unit(0.5) },
  entry: { flexDirection: 'row', alignItems: 'center' },
  swatch: { width: unit(1), height: unit(1), marginRight: unit(1), borderWidth: 2, borderRadius: unit(0.5) },
  count: { minWidth: unit(3), paddingRight: unit(0.5) },
  label: { flexShrink: 1 },
});
