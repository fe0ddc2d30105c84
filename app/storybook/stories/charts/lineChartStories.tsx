import type { ControlValues, StoryControl } from 'app/storybook/controls/StoryControl';
import { useStorybookControls } from 'app/storybook/controls/useStorybookControls';
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import type { LineChartDataset, LineChartProps, Point } from 'mobile-ui/charts/chartTypes';
import { LineChart } from 'mobile-ui/charts/LineChart';
import { Color } from 'mobile-ui/colors/Color';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';

const byFives = (values: number[]) => values.map((y, index): Point => [index * 5, y]);

const LINE_1: LineChartDataset = {
  key: 'line-1',
  name: 'Line 1',
  colors: { path: Color.Primary, dots: Color.Majorelle[900] },
  points: byFives([6, 6, 5, 7, 8, 10, 9, 7, 7, 8, 7, 7, 6, 6, 5, 5, 4, 3, 3, 2, 3]),
};
const LINE_2: LineChartDataset = {
  key: 'line-2',
  name: 'Line 2',
  colors: { path: Color.Secondary.CyberYellow, dots: Color.CyberYellow[900] },
  points: byFives([20, 30, 30, 40, 35, 30, 40, 60, 50, 70, 60, 70, 60, 55, 40, 30, 25, 25, 37, 37, 50]),
};

/** From Monday, which has no record, to Sunday; a mood runs from -2 to 2. */
const WEEK = [undefined, -2, 0, 1, 1, 2, -2];
const EMOTICONS = ['😞', '🙁', '😐', '🙂', '😀'];
const WEEK_LINE = { ...LINE_1, points: WEEK.map((level, day): Point => [day, level ?? 0]) };

const toggle = (title: string, initialValue: boolean) => ({ type: 'boolean', title, initialValue }) as const;

const controlsOf = (isWeek: boolean) =>
  ({
    height: { type: 'number', title: 'Chart height', initialValue: 120, minValue: 0 },
    selectedPoint: { type: 'range', title: 'Selected Point', initialValue: 7, minValue: 0, maxValue: 100, steps: 0.5 },
    showSelected: toggle('Show Selected', !isWeek),
    showDots: toggle('Show dots', isWeek),
    customSelectedDotContent: toggle('Custom Selected Dot Content', true),
    hideYAxis: toggle('Hide Y Axis', true),
    hideXAxis: toggle('Hide X Axis', isWeek),
    showMultipleDataset: toggle('Show multiple datasets', false),
    customHorizontalLine: toggle('Custom Horizontal Line', true),
    horizontalLineColor: { type: 'string', title: 'Horizontal Color', initialValue: Color.Grays[500] },
  }) satisfies Record<string, StoryControl>;

type Values = ControlValues<ReturnType<typeof controlsOf>>;

export function LineChartStories() {
  return <ControlledChart title="Line Chart" line={LINE_1} />;
}

export function WeekEmoticonsLineChartStories() {
  const renderDot = ([day, level]: Point) =>
    WEEK[day] !== undefined && <Text.Subtitle1>{EMOTICONS[level + 2]}</Text.Subtitle1>;
  return <ControlledChart title="Meu Check-in Emocional" line={WEEK_LINE} renderDot={renderDot} />;
}

function ControlledChart({
  title,
  line,
  renderDot,
}: { title: string; line: LineChartDataset } & Pick<LineChartProps, 'renderDot'>) {
  const [values, panel] = useStorybookControls(controlsOf(line === WEEK_LINE), (current) => sourceOf(line, current));
  return (
    <>
      <Story>
        <Section title={title}>
          <LineChart
            {...plainPropsOf(line, values)}
            renderDot={renderDot}
            renderSelectedDotContent={values.customSelectedDotContent ? renderSmile : undefined}
            horizontalLine={values.customHorizontalLine ? <CustomHorizontalLine /> : values.horizontalLineColor}
          />
        </Section>
      </Story>
      {panel}
    </>
  );
}

function plainPropsOf(line: LineChartDataset, values: Values) {
  const { height, selectedPoint, showSelected, showDots, showMultipleDataset } = values;
  const selected = {
    point: [selectedPoint, 'auto'] as const,
    color: Color.Primary,
    dotColor: Color.Semantic.Success,
    label: String(selectedPoint),
  };
  return {
    height,
    options: { xAxis: { hide: values.hideXAxis, range: 2 }, yAxis: { hide: values.hideYAxis, range: 2 } },
    dataset: [
      { ...line, showDots, selected: showSelected ? selected : undefined },
      ...(showMultipleDataset ? [LINE_2] : []),
    ],
  };
}

function sourceOf(line: LineChartDataset, values: Values): string {
  const props = [
    ...Object.entries(plainPropsOf(line, values)).map(([name, value]) => `${name}={${JSON.stringify(value)}}`),
    values.customSelectedDotContent && 'renderSelectedDotContent={() => <Text.Body1 align="center">😊</Text.Body1>}',
    `horizontalLine={${values.customHorizontalLine ? '<CustomHorizontalLine />' : JSON.stringify(values.horizontalLineColor)}}`,
  ];
  return `<LineChart\n  ${props.filter(Boolean).join('\n  ')}\n/>`;
}

function renderSmile() {
  return (
    <Text.Body1 align="center" size={13} height={19.5}>
      😊
    </Text.Body1>
  );
}

function CustomHorizontalLine() {
  const { Success, Warning, Danger } = Color.Semantic;
  return (
    <View style={styles.rule}>
      {[Success, Warning, Danger].map((backgroundColor) => (
        <View key={backgroundColor} style={[styles.third, { backgroundColor }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ rule: { flexDirection: 'row', width: '100%', height: 1 }, third: { flex: 1 } });
