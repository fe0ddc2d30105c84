/*
 * Lays out the title and the body of a cell in one column. Each can be a string, which is set in
 * the text component that its variation names, or an element, which is drawn as it stands. The
 * column takes the room that is left in the row.
 */
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { isValidElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { partTestID } from './partTestID';
import type { TableCardCellProps } from './TableCardCellProps';

export function CellTexts(cell: Omit<TableCardCellProps, 'onPress'>) {
  const { title, body, titleTextVariation = 'Body1', bodyTextVariation = 'Subhead', testID } = cell;
  // `titleStrong` wins over `titleTextVariation`: with both given, the title is a 'Subtitle3'.
  const Title = Text[cell.titleStrong ? 'Subtitle3' : titleTextVariation];
  // An empty string as body is left out below together with its top margin, whereas an empty title
  // still renders its component.
  const Body = Text[bodyTextVariation];

  return (
    <View style={styles.column}>
      <View style={styles.titleLine}>
        {isValidElement(title) && title}
        {typeof title === 'string' && (
          <Title
            variation={cell.titleVariation}
            weight={cell.titleWeight}
            testID={partTestID(testID, 'title')}
            style={[styles.title, cell.titleStyle]}
          >
            {title}
          </Title>
        )}
        {cell.emphasisCircle && <View testID={partTestID(testID, 'emphasis-circle')} style={styles.dot} />}
      </View>
      {isValidElement(body) && body}
      {typeof body === 'string' && body !== '' && (
        <Body
          color={Color.Text.SoftGray}
          weight={cell.bodyWeight}
          testID={partTestID(testID, 'body')}
          style={[styles.body, cell.bodyStyle]}
        >
          {body}
        </Body>
      )}
    </View>
  );
}

/**
 * The title line keeps its minimum height even without a title. The title may shrink, so a long
 * one leaves room for the dot beside it.
 */
const styles = StyleSheet.create({
  column: { flex: 1, justifyContent: 'center', paddingRight: unit(1) },
  titleLine: { flexDirection: 'row', alignItems: 'center', minHeight: unit(3) },
  title: { flexShrink: 1 },
  dot: {
    width: unit(1),
    height: unit(1),
    marginLeft: unit(1),
    borderRadius: unit(0.5),
    backgroundColor: Color.Primary,
  },
  body: { marginTop: unit(1) },
});
