import { bodyTextStyle } from 'app/components/professional/professionalTextStyles';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { type ReactNode, useState } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import { FoldButton } from './FoldButton';

const LINE_HEIGHT = 22;
const COLLAPSED_LINES = 3;

interface ITextCollapsedProps {
  text: string;
  /** A text of more lines than this is cut to three. */
  maxLines?: number;
  /** Stands under the text while all of it is shown. */
  footerOfFullText?: ReactNode;
  testID?: string;
}

export function TextCollapsed({ text, maxLines = 3, footerOfFullText, testID = 'TextCollapsed' }: ITextCollapsedProps) {
  const [lineCount, setLineCount] = useState(0);
  const [isExpanded, setIsExpanded] = useState(false);
  const isCollapsible = lineCount > maxLines;
  const isCut = isCollapsible && !isExpanded;
  // Only the first count is of the whole text.
  const count = (lines: number) => setLineCount((counted) => counted || lines);

  return (
    <View>
      <Text.Body2
        numberOfLines={isCut ? COLLAPSED_LINES : undefined}
        style={[styles.text, lineCount === 0 && styles.unseen]}
        onTextLayout={({ nativeEvent }) => count(nativeEvent.lines.length)}
        // Browsers do not report the lines of a text.
        onLayout={({ nativeEvent }) =>
          count(Math.round(nativeEvent.layout.height / (LINE_HEIGHT * PixelRatio.getFontScale())))
        }
        testID={testID}
      >
        {/* An empty line would take one of the few that are shown. */}
        {isCut ? text.replace(/\s*\n\s*/g, ' ') : text}
      </Text.Body2>
      {footerOfFullText && !isCut ? <View style={styles.footer}>{footerOfFullText}</View> : null}
      {isCollapsible && <FoldButton isExpanded={isExpanded} onChange={setIsExpanded} testID={`${testID}-toggle`} />}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { ...bodyTextStyle, lineHeight: LINE_HEIGHT },
  unseen: { opacity: 0 },
  footer: { marginTop: unit(2) },
});
