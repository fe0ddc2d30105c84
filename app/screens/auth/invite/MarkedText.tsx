import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Highlight } from './Highlight';

interface IMarkedTextProps {
  /** May hold pieces between the tags "b" and "mark". */
  text: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A tagged piece, or a plain word. */
const PIECE = /<(b|mark)>(.*?)<\/\1>|[^\s<]+/g;

/** Lays a text out word by word: a highlight is a drawing, which can't flow inside a text and wraps as one block. */
export function MarkedText({ text, style, textStyle }: IMarkedTextProps) {
  return (
    <View accessible aria-label={text.replace(/<\/?(b|mark)>/g, '')} style={[styles.row, style]}>
      {[...text.matchAll(PIECE)].map(({ 0: word, 1: tag, 2: tagged = word, index }) =>
        tag === 'mark' ? (
          <Highlight key={index} textStyle={[textStyle, styles.marked]}>
            {tagged}
          </Highlight>
        ) : (
          <Text.Body1 key={index} strong={tag === 'b'} style={textStyle}>
            {tagged}
          </Text.Body1>
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: unit(0.5) },
  marked: { color: Color.Primary },
});
