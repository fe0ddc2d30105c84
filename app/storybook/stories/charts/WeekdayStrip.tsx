import { dayjs } from 'app/utils/dates';
import { upperFirst } from 'app/utils/letterCase';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { getShadow } from 'mobile-ui/legacy/getShadow';
import { ShadowSize } from 'mobile-ui/legacy/ShadowSize';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { onCheckPoint, weekPoints } from './weekPoints';

/** The week's `horizontalLine`. A chart that is given `renderDot` leaves it out. */
export function WeekdayStrip() {
  const today = dayjs();
  return (
    <View style={styles.strip}>
      {weekPoints.map((point) => {
        const weekday = (point[0] + 1) % 7;
        const isToday = weekday === today.day();
        const color = onCheckPoint(point) ? Color.Primary : Color.Grays[700];
        return (
          <View key={weekday} style={[styles.cell, isToday && styles.today]}>
            <Text.Caption color={isToday ? Color.White : color}>
              {upperFirst(today.day(weekday).format('ddd'))}
            </Text.Caption>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', justifyContent: 'space-between', width: '100%', height: 20 },
  cell: { justifyContent: 'center', paddingHorizontal: unit(0.5) },
  today: { borderRadius: unit(1), backgroundColor: Color.Primary, ...getShadow(ShadowSize.M) },
});
