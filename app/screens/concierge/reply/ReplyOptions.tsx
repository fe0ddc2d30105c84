import { ContentFrameButton, InvertedButtonStyle } from 'app/components/content/recommendations/ContentFrameButton';
import { answerText } from 'app/screens/concierge/balloon/balloonRules';
import type { ContextFlowOption } from 'app/services/context-flow/ContextFlowMessage';
import { unit } from 'mobile-ui/grid/unit';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { ScrollView, StyleSheet } from 'react-native';

interface IReplyOptionsProps {
  options: ContextFlowOption[];
  isRow: boolean;
  onChoose: (option: ContextFlowOption) => void;
}

export function ReplyOptions({ options, isRow, onChoose }: IReplyOptionsProps) {
  const buttons = options
    .filter(Boolean)
    .map((option) => (
      <ContentFrameButton
        key={`${option.targetNodeId}-${option.text}`}
        title={answerText({ text: option.text })}
        styles={InvertedButtonStyle}
        style={[styles.button, isRow && (option.compact && option.text ? styles.compact : styles.inRow)]}
        onPress={() => onChoose(option)}
      />
    ));
  if (!isRow) return buttons;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {buttons}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-evenly' },
  button: { minHeight: MIN_TOUCH_SIZE, marginTop: unit(1) },
  inRow: { flexGrow: 1, minWidth: unit(10), marginHorizontal: unit(1), paddingHorizontal: unit(1.5) },
  compact: { width: MIN_TOUCH_SIZE, marginHorizontal: unit(1), paddingHorizontal: 0 },
});
