import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import type { IChartOptions, LineChartDataset, Point } from 'mobile-ui/charts/chartTypes';
import { LineChart } from 'mobile-ui/charts/LineChart';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { hitSlopFor } from 'mobile-ui/touchable/hitSlopFor';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

function lineOf(name: string, color: string, step: number, values: number[]): LineChartDataset {
  return { key: name, name, colors: { path: color }, points: values.map((y, index): Point => [index * step, y]) };
}

const SCORES = lineOf('Bem-estar', Color.Primary, 10, [2, 4, 10, 22, 38, 52, 58, 48, 28, 12, 4]);
const SLEEP = lineOf('Sono', Color.Primary, 5, [40, 55, 48, 70, 62, 80, 74]);
const ENERGY = lineOf('Energia', Color.DarkTurquoise[600], 5, [20, 28, 36, 30, 44, 40, 56]);
const WEEK = lineOf('Humor', Color.Majorelle[300], 1, [20, 10, 30, 20, 40, 50, 40]);
const WEEKDAYS = ['Seg', 'Ter', 'Qua', 'Qui', 'Sex', 'Sáb', 'Dom'];
const MOODS = ['Muito mal', 'Mal', 'Mais ou menos', 'Bem', 'Muito bem'];

const textOptions = { color: Color.Text.MediumGray, size: 12 };
const BOTH_AXES: IChartOptions = { xAxis: { range: 4, textOptions }, yAxis: { range: 4, textOptions } };
const X_ENDS: IChartOptions = { xAxis: { range: 2, textOptions }, yAxis: { hide: true } };

export function LineChartVariantsStory() {
  return (
    <Story>
      <Section title="Selection: tap, or use the arrow keys">
        <ScoreChart />
      </Section>
      <Section title="Dot mode">
        <WeekChart />
      </Section>
      <Section title="Two lines, axes and guide lines">
        <LineChart
          height={180}
          options={BOTH_AXES}
          dataset={[{ ...SLEEP, colors: { path: Color.Primary, dots: Color.Majorelle[900] } }, ENERGY]}
          horizontalLine
          verticalLine
        />
      </Section>
      <Section title="One coloured fill, marker with content">
        <LineChart
          height={120}
          dataset={[
            { ...SLEEP, showDots: false, selected: { point: [15, 'auto'], color: Color.Primary, label: '70' } },
            { ...ENERGY, showDots: false },
          ]}
          enableGradientColorKeys={[SLEEP.key]}
          renderSelectedDotContent={() => <Icon name={IconName.TopAngle} size={unit(2)} color={Color.Text.DarkGray} />}
        />
      </Section>
      <Section title="One point">
        <LineChart dataset={[{ ...SLEEP, points: [[5, 55]] }]} horizontalLine />
      </Section>
      <Section title="No points">
        <LineChart options={X_ENDS} dataset={[{ ...SLEEP, points: [] }]} horizontalLine />
      </Section>
    </Story>
  );
}

function ScoreChart() {
  const [score, setScore] = useState(70);
  const selected = { point: [score, 'auto'], color: Color.Primary, label: String(score) } as const;
  return (
    <LineChart
      height={130}
      containerStyle={styles.scores}
      options={X_ENDS}
      dataset={[{ ...SCORES, showDots: false, selected }]}
      horizontalLine={Color.Majorelle[200]}
      onSelectPoint={([x]) => setScore(x)}
    />
  );
}

function WeekChart() {
  const [[day, level], setPoint] = useState<Point>([4, 40]);
  const moodOf = (value: number) => MOODS[value / 10 - 1];

  return (
    <LineChart
      height={120}
      containerStyle={styles.week}
      dataset={[{ ...WEEK, selected: { point: [day, 'auto'], color: Color.Majorelle[300], label: moodOf(level) } }]}
      BackgroundChart={Rules}
      renderDot={(point) => (
        <Touchable
          data={point}
          accessibilityLabel={`${WEEKDAYS[point[0]]}, ${moodOf(point[1])}`}
          hitSlop={hitSlopFor(unit(3))}
          style={styles.dot}
          onPress={setPoint}
        >
          <Text.Caption strong color={Color.White}>
            {point[1] / 10}
          </Text.Caption>
        </Touchable>
      )}
      renderDotHorizontalLine={([x]) => (
        <View aria-hidden>
          <Text.Caption color={x === day ? Color.Primary : Color.Text.MediumGray}>{WEEKDAYS[x]}</Text.Caption>
        </View>
      )}
    />
  );
}

function Rules({ width }: { width: number }) {
  return MOODS.map((mood) => <View key={mood} style={[styles.rule, { width }]} />);
}

const styles = StyleSheet.create({
  scores: { marginHorizontal: unit(1.5) },
  week: { marginBottom: unit(3) },
  rule: { flex: 1, borderBottomWidth: 1, borderBottomColor: Color.White },
  dot: {
    width: unit(3),
    height: unit(3),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: unit(1.5),
    backgroundColor: Color.Primary,
  },
});
