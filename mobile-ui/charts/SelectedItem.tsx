import { LinearGradient } from 'expo-linear-gradient';
import { Color } from 'mobile-ui/colors/Color';
import { hexToRGBA } from 'mobile-ui/colors/hexToRGBA';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { SELECTED_BORDER_RADIUS, SELECTED_TOP_PADDING, SELECTED_WIDTH, STROKE_WIDTH } from './chartConstants';
import type { DrawnLine, LineChartProps } from './chartTypes';
import { selectionLayout } from './geometry/selectionLayout';
import { LabelBubble } from './LabelBubble';

interface ISelectedItemProps extends Pick<LineChartProps, 'renderSelectedDotContent'> {
  line: DrawnLine;
  isDotMode: boolean;
}

export function SelectedItem({ line, isDotMode, renderSelectedDotContent }: ISelectedItemProps) {
  const layout = selectionLayout(line, isDotMode);
  if (!layout || !line.selected) return null;
  const { color, dotColor = Color.Semantic.Warning, label = '' } = line.selected;
  const column = [styles.column, { top: layout.top, left: layout.columnLeft }];

  if (isDotMode) {
    return (
      <>
        <View style={[column, { backgroundColor: hexToRGBA(color, 0.32) }]} />
        {label !== '' && <LabelBubble key={layout.x} label={label} top={layout.top} left={layout.bubbleLeft} />}
      </>
    );
  }

  return (
    <LinearGradient aria-hidden colors={[hexToRGBA(color, 1), hexToRGBA(color, 0)]} style={column}>
      <Text.Headline3 color={Color.White} align="center" numberOfLines={1}>
        {label}
      </Text.Headline3>
      <View style={[styles.marker, renderSelectedDotContent && styles.filledMarker, { backgroundColor: dotColor }]}>
        {renderSelectedDotContent?.(line)}
      </View>
    </LinearGradient>
  );
}

function centredOnLine(size: number): ViewStyle {
  return { position: 'absolute', top: SELECTED_TOP_PADDING + STROKE_WIDTH - size / 2, width: size, height: size };
}

const styles = StyleSheet.create({
  column: {
    position: 'absolute',
    bottom: 0,
    width: SELECTED_WIDTH,
    paddingTop: unit(1),
    alignItems: 'center',
    borderTopLeftRadius: SELECTED_BORDER_RADIUS,
    borderTopRightRadius: SELECTED_BORDER_RADIUS,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  marker: {
    ...centredOnLine(unit(2.5)),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: unit(1.5),
    borderWidth: unit(0.4),
    borderColor: Color.White,
    boxShadow: `0 0 5px ${hexToRGBA('#000', 0.3)}`,
  },
  filledMarker: { ...centredOnLine(unit(3)), borderWidth: 2 },
});
